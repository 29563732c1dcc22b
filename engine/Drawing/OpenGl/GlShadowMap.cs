/*
 * Allocates a square depth texture and the framebuffer that renders into it, all in the
 * constructor, which leaves the new framebuffer bound.
 */
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>A square 16-bit depth texture for shadow casters, with its framebuffer.</summary>
internal sealed unsafe class GlShadowMap
{
    public GlShadowMap(GL gl, GlTextures textures, int size)
    {
        Size = size;
        Texture = gl.GenTexture();
        // The spare unit takes the binding, so the textures bound for drawing stay in place.
        textures.BindForChange(GlTextures.SpareUnit, Texture);
        gl.TexImage2D(
            TextureTarget.Texture2D, 0, InternalFormat.DepthComponent16, (uint)size, (uint)size, 0, PixelFormat.DepthComponent, PixelType.UnsignedShort, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Nearest);
        Framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Framebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, Texture, 0);
        // Only depth is attached. With a colour buffer still selected for drawing or reading,
        // OpenGL may treat the framebuffer as incomplete.
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
    }

    public int Size { get; }

    public uint Texture { get; }

    public uint Framebuffer { get; }
}
