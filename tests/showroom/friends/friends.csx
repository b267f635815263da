// The friends' stage in all its states.
#load "stage.csx"
Show("Warrior", [], "along");
Step(.8);
Shot("friends-first-visit");

Show("Bunny", [0, 0, 0, 0]);
heads[3].Find("new")!.Shown = true;
Step(.8);
Shot("friends-bunny-blank");
Show("Bunny", [16, 9, 16, 3]);
Step(.8);
Shot("friends-bunny-half");
Show("Bunny", [16, 16, 16, 16], "own");
Step(.8);
Shot("friends-bunny-complete");
Show("Bunny", [16, 16, 16, 16], "along");
Step(.8);
Shot("friends-bunny-along");
Show("Punk", [2, 0, 11, 0, 5]);
Step(.8);
Shot("friends-punk-locked");
Show("Sport", [16, 16, 4, 16, 12], "locked", "Bei jedem Zahltag gibt es die Hälfte mehr Münzen, auch wenn sie gerade nicht mit dir unterwegs ist");
Step(.8);
Shot("friends-three-lines");
var popup = Resources.Load<Node>("UnPack/EquipmentOriginInfo")!.Instantiate();
Step(.6);
Shot("friends-origin");
