using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>
/// The scenery before a camera that rests, shaded once. Later pictures take from it whatever is still seen of it, and shade anew only
/// what moves, what that leaves free, and the ground where its shadow may fall.
/// </summary>
sealed unsafe class StillPicture
{
    readonly Framebuffer sheet = new(GL_RGBA16F, depth: true), room = new(0, depth: true, isRead: true);
    readonly Shader lay = new("full.vert", "still.frag");
    int mark, lastMark, seen;

    /// <summary>Notes what it depends on, and tells whether that is as it was in the last picture.</summary>
    public bool Rests(int mark)
    {
        bool isSame = mark == seen;
        seen = this.mark = mark;
        return isSame;
    }

    public void Forget() => lastMark = 0;

    /// <summary>It shows what the camera sees; if not, it has to be drawn on the sheet that is used from now on.</summary>
    public bool IsReady(int width, int height)
    {
        if (mark == lastMark) return true;
        lastMark = mark;
        sheet.Use(width, height);
        return false;
    }

    /// <summary>What all things cover has to be drawn next.</summary>
    public void BeginRoom() => room.Use(sheet.Width, sheet.Height);

    /// <summary>Lays it over the sheet that is used now, wherever it is nothing but right.</summary>
    public void Lay(View view, SunMap sun)
    {
        Matrix4x4.Invert(view.ToPicture, out var back);
        lay.Use();
        lay.Set("size", new Vector2(sheet.Width, sheet.Height));
        lay.Set("toShadow", back * sun.View.ToPicture);
        lay.SetTexture("picture", sheet.Colour);
        lay.SetTexture("depths", sheet.Depth);
        lay.SetTexture("room", room.Depth);
        lay.SetTexture("moving", sun.Moving);
        Gl.DepthFunc(GL_ALWAYS);
        Gl.DrawArrays(GL_TRIANGLES, 0, 3);
        Gl.DepthFunc(GL_LEQUAL);
    }
}
