// Opens questions and sheets that no other screen opens: ./drive tests/showroom/prompts.csx --live
#load "board.csx"
Play();
