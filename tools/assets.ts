// Everything that is made from sources before the game can run or be compiled; what is up to date is left alone.
import "./art/main";
import "./floor/main";
import "./fonts/main";
