/*
 * Turns shader sources into linked programs, one for each combination of source, defines and
 * supported features. Of looks in the cache first and otherwise has Create compile and link both
 * stages from the same text. Failures are logged and travel upwards as 0 and then null, until
 * ReplacementFor asks Of for the unlit shader instead.
 */
using System;
using System.Collections.Generic;
using System.Text.RegularExpressions;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>Compiles and caches shader variants.</summary>
internal sealed partial class GlPrograms(GL gl)
{
    private readonly Dictionary<(string Source, string Defines, ShaderFeatures Features), GlProgram> _linked = [];

    /// <summary>Returns the variant of a shader with the given features, as far as its source supports them.</summary>
    /// <remarks>A shader with errors is replaced by the unlit one.</remarks>
    /// <exception cref="InvalidOperationException">The unlit one has errors too.</exception>
    public GlProgram Of(ShaderKind kind, ShaderFeatures features = ShaderFeatures.None)
    {
        var source = ShaderSource.Of(kind.Source);
        // Features that the source doesn't support are masked out, so requests that differ only in
        // those share one program.
        var key = (kind.Source, kind.Defines, Features: features & source.Features);
        if (_linked.TryGetValue(key, out var program))
            return program;
        var defines = $"{kind.Defines} {ShaderFeatureNames.DefinesOf(key.Features)}";
        program = Create(kind.Source, source, defines) ?? ReplacementFor(kind, features);
        // A replacement is stored under the key of the failed shader too, so that shader is
        // compiled and its errors logged just once.
        _linked[key] = program;
        return program;
    }

    private GlProgram ReplacementFor(ShaderKind kind, ShaderFeatures features)
    {
        var unlit = ShaderTable.Kinds["Unlit"];
        // This check ends the recursion: if the unlit shader itself fails, there is nothing left
        // to fall back to.
        if (kind != unlit)
            return Of(unlit, features);
        Application.Fail("This computer can't draw the program's pictures.\n\nA newer driver for the graphics card may help.");
        throw new InvalidOperationException("The graphics driver can't compile any shader.");
    }

    private GlProgram? Create(string name, ShaderSource source, string defines)
    {
        // Both stages are compiled even if the first fails, so the log shows the errors of both.
        var vertex = Compile(ShaderType.VertexShader, "VERTEX " + defines, name, source.Text);
        var fragment = Compile(ShaderType.FragmentShader, defines, name, source.Text);
        var program = vertex != 0 && fragment != 0 ? Link(vertex, fragment, $"{name}.glsl ({defines})") : 0;
        // OpenGL ignores the name 0, and keeps an attached shader until its program is deleted, so
        // this is right after success and failure alike.
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
        return program != 0 ? new GlProgram(gl, program, source) : null;
    }

    /// <summary>Links two shaders, and returns 0 if that fails.</summary>
    private uint Link(uint vertex, uint fragment, string description)
    {
        var program = gl.CreateProgram();
        gl.AttachShader(program, vertex);
        gl.AttachShader(program, fragment);
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) != 0)
            return program;
        EngineLog.Error($"{description} can't be linked: {gl.GetProgramInfoLog(program)}");
        gl.DeleteProgram(program);
        return 0;
    }

    /// <summary>Compiles a shader, and returns 0 if that fails.</summary>
    private uint Compile(ShaderType type, string defines, string name, string text)
    {
        // The version must come before everything else in GLSL. Defines are split at spaces, so
        // each can only be a plain name without a value.
        var head = "#version 330 core\n";
        foreach (var define in defines.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            head += $"#define {define}\n";
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, $"{head}#line 1 1\n{ShaderSource.Read("frame")}\n#line 1 2\n{text}");
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) != 0)
            return shader;
        var problems = FileNumber().Replace(gl.GetShaderInfoLog(shader), match => match.Value == "1:" ? "frame.glsl:" : name + ".glsl:");
        EngineLog.Error($"Shader {name} ({defines}) can't be compiled, so its surfaces are drawn flat.\n{problems}");
        gl.DeleteShader(shader);
        return 0;
    }

    /// <summary>
    /// Multiline lets the pattern match at the start of each log line. Messages in another format
    /// stay as they are.
    /// </summary>
    [GeneratedRegex("^[12]:", RegexOptions.Multiline)]
    private static partial Regex FileNumber();
}
