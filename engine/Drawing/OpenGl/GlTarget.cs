using System;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The framebuffers of a render texture.</summary>
/// <remarks>With multisampling it draws into separate buffers, which are resolved into the texture when it is read.</remarks>
internal sealed unsafe class GlTarget : IDisposable
{
    private readonly GL _gl;
    private readonly GlRetired _retired;
    private readonly uint _reading;
    private readonly uint _depth;
    private readonly uint _sampled;
    private readonly int _width;
    private readonly int _height;
    private bool _isBehind;

    public GlTarget(GL gl, GlRetired retired, RenderTexture texture, GlTexture pixels, int samples)
    {
        _gl = gl;
        _retired = retired;
        _width = texture.Width;
        _height = texture.Height;
        Pixels = pixels;
        _reading = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _reading);
        gl.FramebufferTexture2D(
            FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, pixels.Name, 0);
        Drawing = _reading;
        if (samples > 1)
        {
            Drawing = gl.GenFramebuffer();
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, Drawing);
            var format = texture.Format == RenderTextureFormat.ArgbHalf ? InternalFormat.Rgba16f : InternalFormat.Rgba8;
            _sampled = Buffer(format, FramebufferAttachment.ColorAttachment0, samples);
        }

        if (texture.DepthBits > 0)
            _depth = Buffer(InternalFormat.Depth24Stencil8, FramebufferAttachment.DepthStencilAttachment, samples);
    }

    ~GlTarget() => Retire();

    public GlTexture Pixels { get; }

    /// <summary>The framebuffer to draw into.</summary>
    public uint Drawing { get; }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Retire();
        Pixels.Dispose();
    }

    public void WillChange() => _isBehind = Drawing != _reading;

    /// <summary>Resolves pending multisampled drawing, and returns the framebuffer to read from.</summary>
    public uint Reading()
    {
        if (!_isBehind)
            return _reading;
        _isBehind = false;
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, Drawing);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, _reading);
        _gl.Disable(EnableCap.ScissorTest);
        _gl.BlitFramebuffer(0, 0, _width, _height, 0, 0, _width, _height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        _gl.Enable(EnableCap.ScissorTest);
        return _reading;
    }

    private uint Buffer(InternalFormat format, FramebufferAttachment place, int samples)
    {
        var buffer = _gl.GenRenderbuffer();
        _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        if (samples > 1)
            _gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)_width, (uint)_height);
        else
            _gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, format, (uint)_width, (uint)_height);
        _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }

    private void Retire()
    {
        _retired.Framebuffer(_reading);
        if (Drawing != _reading)
            _retired.Framebuffer(Drawing);
        if (_depth != 0)
            _retired.Renderbuffer(_depth);
        if (_sampled != 0)
            _retired.Renderbuffer(_sampled);
    }
}
