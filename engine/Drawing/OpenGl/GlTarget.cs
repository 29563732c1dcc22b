/*
 * Owns the framebuffers and renderbuffers through which a render texture is drawn and read.
 * Without multisampling, drawing and reading share one framebuffer; otherwise drawing goes to
 * multisampled renderbuffers. MarkChanged then notes that the texture is behind, and
 * ResolveForReading copies the samples into it on demand. OpenGL names are not deleted here but
 * queued in GlRetired, whose Free deletes them later.
 */
using System;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The framebuffers of a render texture.</summary>
/// <remarks>With multisampling there are two. Cameras draw into one, which is resolved into the texture when that is read.</remarks>
internal sealed class GlTarget : IDisposable
{
    private readonly GL _gl;
    private readonly GlRetired _retired;
    private readonly GlFences _fences;
    private readonly uint _readFramebuffer;
    private readonly uint _depthBuffer;
    private readonly uint _colorBuffer;
    private readonly int _width;
    private readonly int _height;
    /// <summary>
    /// Stays false without multisampling, because MarkChanged compares the two framebuffers, which
    /// are then the same.
    /// </summary>
    private bool _needsResolve;

    public GlTarget(GL gl, GlRetired retired, GlFences fences, RenderTexture texture, GlTexture pixels, int samples)
    {
        _gl = gl;
        _retired = retired;
        _fences = fences;
        _width = texture.Width;
        _height = texture.Height;
        Pixels = pixels;
        _readFramebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _readFramebuffer);
        gl.FramebufferTexture2D(
            FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, pixels.Name, 0);
        DrawFramebuffer = _readFramebuffer;
        if (samples > 1)
        {
            DrawFramebuffer = gl.GenFramebuffer();
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, DrawFramebuffer);
            _colorBuffer = CreateBuffer(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0, samples);
        }

        // CreateBuffer attaches to whichever framebuffer is bound: the multisampled one if it was
        // just created, otherwise the one that holds the texture. Depth therefore lands where
        // drawing happens.
        if (texture.DepthBits > 0)
            _depthBuffer = CreateBuffer(InternalFormat.Depth24Stencil8, FramebufferAttachment.DepthStencilAttachment, samples);
    }

    /// <summary>
    /// Finalizers run on their own thread, where OpenGL must not be called, so this only fills
    /// thread-safe queues. Pixels has its own finalizer and is left alone.
    /// </summary>
    ~GlTarget() => RetireObjects();

    public GlTexture Pixels { get; }

    public uint DrawFramebuffer { get; }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        RetireObjects();
        Pixels.Dispose();
    }

    /// <summary>Must be called before each drawing, so that the texture is updated when it is next read.</summary>
    public void MarkChanged() => _needsResolve = DrawFramebuffer != _readFramebuffer;

    /// <summary>Resolves pending multisampled drawing, and returns the framebuffer to read from.</summary>
    public uint ResolveForReading()
    {
        if (!_needsResolve)
            return _readFramebuffer;
        // Further reads cost nothing until MarkChanged is called again.
        _needsResolve = false;
        _fences.Submit();
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, DrawFramebuffer);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, _readFramebuffer);
        // GlState keeps the scissor test on, and it would clip the copy to the last rectangle. It
        // is turned on again because GlState does not track this change.
        _gl.Disable(EnableCap.ScissorTest);
        _gl.BlitFramebuffer(0, 0, _width, _height, 0, 0, _width, _height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        _gl.Enable(EnableCap.ScissorTest);
        _fences.Submit();
        // After a resolve, both framebuffer bindings have changed, so a caller must bind what it
        // needs next.
        return _readFramebuffer;
    }

    private uint CreateBuffer(InternalFormat format, FramebufferAttachment attachment, int samples)
    {
        var buffer = _gl.GenRenderbuffer();
        _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        if (samples > 1)
            _gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)_width, (uint)_height);
        else
            _gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, format, (uint)_width, (uint)_height);
        _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, attachment, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }

    private void RetireObjects()
    {
        _retired.Framebuffer(_readFramebuffer);
        // Without multisampling both properties hold one name, which must not be queued twice.
        if (DrawFramebuffer != _readFramebuffer)
            _retired.Framebuffer(DrawFramebuffer);
        if (_depthBuffer != 0)
            _retired.Renderbuffer(_depthBuffer);
        if (_colorBuffer != 0)
            _retired.Renderbuffer(_colorBuffer);
    }
}
