global using static Desktop.GlNames;
