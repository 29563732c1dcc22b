using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace GameEngine;

/// <summary>Describes the graphics device and the screen.</summary>
internal readonly record struct GraphicsFacts(string Device, string Api, int MemoryMegabytes, int ScreenWidth, int ScreenHeight)
{
    /// <summary>The values for a headless host.</summary>
    public static GraphicsFacts None => new("None", "None", 0, Window.Width, Window.Height);

    /// <summary>Reads the values from the graphics driver of the open window.</summary>
    public static unsafe GraphicsFacts Read()
    {
        using var gl = GL.GetApi(static name => (nint)SDL_GL_GetProcAddress(name));
        var screen = SDL_GetDesktopDisplayMode(SDL_GetPrimaryDisplay());
        return new GraphicsFacts(
            gl.GetStringS(StringName.Renderer) ?? "",
            "OpenGL " + gl.GetStringS(StringName.Version),
            ReadMemory(gl),
            screen == null ? Window.Width : screen->w,
            screen == null ? Window.Height : screen->h);
    }

    /// <summary>The graphics memory in megabytes; 0 if the driver does not report it.</summary>
    private static int ReadMemory(GL gl)
    {
        // One vendor extension reports the total memory and another one the free memory, in kilobytes; other drivers leave the value unchanged.
        const int TotalMemory = 0x9048;
        const int FreeTextureMemory = 0x87FC;
        var kilobytes = new int[4];
        gl.GetInteger((GetPName)TotalMemory, kilobytes);
        if (kilobytes[0] == 0)
            gl.GetInteger((GetPName)FreeTextureMemory, kilobytes);
        // Drivers without these extensions have raised errors, which must not be blamed on a later call.
        while (gl.GetError() != GLEnum.NoError)
        {
        }

        return kilobytes[0] >> 10;
    }
}
