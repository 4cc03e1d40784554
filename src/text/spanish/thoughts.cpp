#include "text/thoughts.h"

namespace text {

constinit const TextRow<34> thoughts_es = texts({
    {0, "Me están esperando. Mi casa está justo detrás de este bosque."},
    {1, "No lo mires... Me da vueltas la cabeza."},
    {2, "Huele a verano. Puedo pensar otra vez."},
    {3, "¡Ay! Espinas. Debería vendarme la herida."},
    {4, "Algo camina detrás de la valla. Silencio."},
    {5, "Está comiendo y no me ve. Por detrás, con todas mis fuerzas..."},
    {6, "Esta señal se acordará de mí."},
    {7, "Hay luz en las ventanas. Ya casi estoy en casa."},
    {8, "El porche está cerrado. La llave cuelga abajo, en el vestíbulo."},
    {9, "Conozco este lugar. Es mi propia cabeza."},
    {10, "Ese corazón late por mí. Quiere recuperar sus fragmentos."},
    {11, "Cuantos más reciba, más de mí volverá a casa."},
    {12, "La mesa aún no está puesta. Para cinco, como todos los años."},
    {13, "Cerrado. Las huellas dan la vuelta aquí, hacia las farolas."},
    {14, "Son las cosas de mis amigos. Alguien las ha reunido."},
    {15, "Una llave bajo cristal, y al lado tres sitios vacíos."},
    {16, "El conservador... Estaba en aquel rincón."},
    {17, "Las brasas aún arden. Un fuego encendido me guiará de vuelta."},
    {18, "Hay luz más allá del puente. Debe de ser la salida."},
    {19, "¡Luz del día tras esa reja! La llave debe de estar en algún lugar junto al lago."},
    {20, "Una luz verde arde al noreste, sobre una máquina. Podría sacarme de aquí."},
    {21, "La salida está en el corazón de esta máquina. Primero tiene que detenerse."},
    {22, "Cerrado por dentro. La campana de la torre despertaría a quien esté ahí sentado."},
    {23, "La llave de una cripta. Su puerta debe de estar al final de la larga galería, al oeste."},
    {24, "Tres puertas detrás de mi propia frente. La salida está detrás de la del medio."},
    {25, "Las luces cuentan. Cuando cambie la última, esa puerta se abrirá."},
    {26, "¡Abel! Me ha esperado con este frío."},
    {27, "Dismas y sus ratoneras. Debería mirar dónde piso."},
    {28, "Cerrado. Esa llave la tiene Gestas. Está leyendo en la biblioteca."},
    {29, "Los huevos de Abel se quemarán si nadie apaga la cocina."},
    {30, "Cerrado. Claudia tiene la llave, en el cuarto de los niños."},
    {31, "Casi he perdido la razón. Las plantas y los cristales me devolverán un poco."},
    {32, "Esto es una boca. En su comisura izquierda algo brilla azul, como una lágrima."},
    {33, "Esa cosa roja hace daño sin tocarme. ¡No debo mirarla!"},
});

}  // namespace text
