Expect(Settings.GetInt("end") == 1, "a script that ends closes the game properly");
