using System.Numerics;

public enum WindPower { None, Weak, Strong }

/// <summary>Puts a wind into a word.</summary>
public static class WindInWords
{
    const float Strong = 1.5f;                  // as players read it

    extension(WindManager)
    {
        public static WindPower getWindPower(Vector3 wind) => wind.Length() switch { 0 => WindPower.None, < Strong => WindPower.Weak, _ => WindPower.Strong };
    }
}
