using System;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>Sets OpenGL render state, skipping redundant calls.</summary>
internal sealed class GlState
{
    private readonly GL _gl;
    private (BlendKind Blend, bool DepthTest, bool DepthWrite, bool Color)? _mode;
    private (Faces Shown, bool Mirrored)? _faces;
    private (StencilFunction Test, int Level, uint Bits, StencilOp Passed, uint Writes)? _stencil;
    private bool _isStencilEnabled;
    private bool _isDepthTestInverted;

    public GlState(GL gl)
    {
        _gl = gl;
        gl.Enable(EnableCap.ScissorTest);
        gl.DepthFunc(DepthFunction.Lequal);
    }

    public PixelArea Scissor { get; private set; }

    public void SetScissor(PixelArea area)
    {
        if (area == Scissor)
            return;
        Scissor = area;
        _gl.Scissor(area.X, area.Y, (uint)Math.Max(area.Width, 0), (uint)Math.Max(area.Height, 0));
    }

    /// <summary>Copies colours between the bound framebuffers, without a scissor test, so that a software renderer can copy the memory directly.</summary>
    public void Blit(PixelArea from, PixelArea to)
    {
        var filter = from.Width == to.Width && from.Height == to.Height ? BlitFramebufferFilter.Nearest : BlitFramebufferFilter.Linear;
        _gl.Disable(EnableCap.ScissorTest);
        _gl.BlitFramebuffer(from.X, from.Y, from.Right, from.Top, to.X, to.Y, to.Right, to.Top, ClearBufferMask.ColorBufferBit, filter);
        _gl.Enable(EnableCap.ScissorTest);
    }

    /// <summary>Copies depths between the bound framebuffers within the scissor rectangle.</summary>
    public void BlitDepth(PixelArea from, PixelArea to) => _gl.BlitFramebuffer(
        from.X, from.Y, from.Right, from.Top, to.X, to.Y, to.Right, to.Top, ClearBufferMask.DepthBufferBit, BlitFramebufferFilter.Nearest);

    /// <summary>Sets blending, depth test and face culling for a draw call.</summary>
    /// <param name="kind">The shader.</param>
    /// <param name="isSolid">Whether the item is opaque, so that it needs no blending.</param>
    /// <param name="isMirrored">Whether the winding order of the triangles is reversed.</param>
    /// <param name="testsDepth">Whether the depth test is enabled.</param>
    /// <param name="shown">The sides of the triangles to draw.</param>
    /// <param name="mayWriteDepth">
    /// Whether an opaque item that tests depth also writes it. The elements of a canvas must not, because those in one plane would hide parts of each other.
    /// </param>
    public void Apply(ShaderKind kind, bool isSolid, bool isMirrored, bool testsDepth, Faces shown, bool mayWriteDepth = true)
    {
        var blend = isSolid && kind.Blend == BlendKind.Over ? BlendKind.None : kind.Blend;
        var writesDepth = mayWriteDepth && isSolid && testsDepth && blend == BlendKind.None && kind.WritesColor;
        SetMode((blend, testsDepth, writesDepth, kind.WritesColor));
        SetFaces((shown, isMirrored));
        if (_isDepthTestInverted == kind.ShowsWhereHidden)
            return;
        _isDepthTestInverted = kind.ShowsWhereHidden;
        _gl.DepthFunc(_isDepthTestInverted ? DepthFunction.Greater : DepthFunction.Lequal);
    }

    /// <summary>Resets all write masks, which also affect clearing.</summary>
    public void AllowAllWrites()
    {
        SetMode((BlendKind.None, false, true, true));
        _stencil = null;
        _gl.StencilMask(0xFF);
    }

    /// <summary>Clears the given stencil bits within the scissor rectangle.</summary>
    public void ClearStencil(uint bits)
    {
        _stencil = null;
        _gl.StencilMask(bits);
        _gl.ClearStencil(0);
        _gl.Clear((uint)ClearBufferMask.StencilBufferBit);
    }

    public void DisableStencil()
    {
        if (!_isStencilEnabled)
            return;
        _gl.Disable(EnableCap.StencilTest);
        _isStencilEnabled = false;
    }

    public void SetStencil(StencilFunction test, int level, uint bits, StencilOp passed, uint writes)
    {
        if (!_isStencilEnabled)
            _gl.Enable(EnableCap.StencilTest);
        _isStencilEnabled = true;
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

    private void Switch(EnableCap capability, bool on)
    {
        if (on)
            _gl.Enable(capability);
        else
            _gl.Disable(capability);
    }
}
