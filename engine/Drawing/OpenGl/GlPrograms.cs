using System;
using System.Collections.Generic;
using System.Text.RegularExpressions;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>Links shader variants at their first use.</summary>
internal sealed partial class GlPrograms(GL gl)
{
    private readonly Dictionary<ShaderKind, GlProgram> _known = [];

    public GlProgram Of(ShaderKind kind)
    {
        if (_known.TryGetValue(kind, out var program))
            return program;
        return _known[kind] = Link(kind) ?? Of(ShaderTable.Kinds["Unlit"]);
    }

    private GlProgram? Link(ShaderKind kind)
    {
        var source = ShaderSource.Of(kind.Source);
        var vertex = Compile(ShaderType.VertexShader, "VERTEX " + kind.Defines, kind.Source, source.Text);
        var fragment = Compile(ShaderType.FragmentShader, kind.Defines, kind.Source, source.Text);
        var program = gl.CreateProgram();
        if (vertex != 0 && fragment != 0)
        {
            gl.AttachShader(program, vertex);
            gl.AttachShader(program, fragment);
            gl.LinkProgram(program);
        }

        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) != 0)
            return new GlProgram(gl, program, source);
        EngineLog.Error($"{kind.Source}.glsl ({kind.Defines}) can't be linked: {gl.GetProgramInfoLog(program)}");
        return null;
    }

    private uint Compile(ShaderType type, string defines, string name, string text)
    {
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

    [GeneratedRegex("^[12]:", RegexOptions.Multiline)]
    private static partial Regex FileNumber();
}
