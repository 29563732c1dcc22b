using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>Switches of the graphics card; what stands already is not said again.</summary>
internal sealed class GlState
{
    private readonly GL _gl;
    private (BlendKind Blend, bool DepthTest, bool DepthWrite, bool Color)? _mode;
    private (Faces Shown, bool Mirrored)? _faces;
    private (StencilFunction Test, int Level, uint Bits, StencilOp Passed, uint Writes)? _stencil;
    private bool _stencilOn;
    private bool _showsHidden;

    public GlState(GL gl)
    {
        _gl = gl;
        gl.Enable(EnableCap.ScissorTest);
        gl.DepthFunc(DepthFunction.Lequal);
    }

    public PixelArea Scissor { get; private set; }

    public void ScissorTo(PixelArea area)
    {
        if (area == Scissor)
            return;
        Scissor = area;
        _gl.Scissor(area.X, area.Y, (uint)System.Math.Max(area.Width, 0), (uint)System.Math.Max(area.Height, 0));
    }

    public void NoScissor() => ScissorTo(new PixelArea(0, 0, 1 << 15, 1 << 15));

    public void Apply(ShaderKind kind, bool isSolid, bool isMirrored, bool testsDepth, Faces shown)
    {
        var blend = isSolid && kind.Blend == BlendKind.Over ? BlendKind.None : kind.Blend;
        var writesDepth = isSolid && testsDepth && blend == BlendKind.None && kind.WritesColor;
        SetMode((blend, testsDepth, writesDepth, kind.WritesColor));
        SetFaces((shown, isMirrored));
        if (_showsHidden == kind.ShowsWhereHidden)
            return;
        _showsHidden = kind.ShowsWhereHidden;
        _gl.DepthFunc(_showsHidden ? DepthFunction.Greater : DepthFunction.Lequal);
    }

    /// <summary>Clearing and copying obey the write masks too.</summary>
    public void AllowAllWrites()
    {
        SetMode((BlendKind.None, false, true, true));
        _stencil = null;
        _gl.StencilMask(0xFF);
    }

    /// <summary>Sets some bits of the stencil to 0 within the scissor.</summary>
    public void ClearStencil(uint bits)
    {
        _stencil = null;
        _gl.StencilMask(bits);
        _gl.ClearStencil(0);
        _gl.Clear((uint)ClearBufferMask.StencilBufferBit);
    }

    public void NoStencil()
    {
        if (!_stencilOn)
            return;
        _gl.Disable(EnableCap.StencilTest);
        _stencilOn = false;
    }

    public void Stencil(StencilFunction test, int level, uint bits, StencilOp passed, uint writes)
    {
        if (!_stencilOn)
            _gl.Enable(EnableCap.StencilTest);
        _stencilOn = true;
        if (_stencil == (test, level, bits, passed, writes))
            return;
        _stencil = (test, level, bits, passed, writes);
        _gl.StencilFunc(test, level, bits);
        _gl.StencilOp(StencilOp.Keep, StencilOp.Keep, passed);
        _gl.StencilMask(writes);
    }

    private void SetMode((BlendKind Blend, bool DepthTest, bool DepthWrite, bool Color) mode)
    {
        if (_mode == mode)
            return;
        _mode = mode;
        Switch(EnableCap.Blend, mode.Blend != BlendKind.None);
        if (mode.Blend == BlendKind.Multiply)
            _gl.BlendFuncSeparate(BlendingFactor.DstColor, BlendingFactor.Zero, BlendingFactor.Zero, BlendingFactor.One);
        else
            _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        Switch(EnableCap.DepthTest, mode.DepthTest);
        _gl.DepthMask(mode.DepthWrite);
        _gl.ColorMask(mode.Color, mode.Color, mode.Color, mode.Color);
    }

    private void SetFaces((Faces Shown, bool Mirrored) faces)
    {
        if (_faces == faces)
            return;
        _faces = faces;
        Switch(EnableCap.CullFace, faces.Shown != Faces.Both);
        _gl.CullFace(faces.Shown == Faces.Back ? TriangleFace.Front : TriangleFace.Back);
        _gl.FrontFace(faces.Mirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
    }

    private void Switch(EnableCap what, bool on)
    {
        if (on)
            _gl.Enable(what);
        else
            _gl.Disable(what);
    }
}
