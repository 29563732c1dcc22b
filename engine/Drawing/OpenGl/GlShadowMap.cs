using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>A picture of the distances from the sun, in which surfaces look whether something shadows them.</summary>
internal sealed unsafe class GlShadowMap
{
    private readonly GL _gl;

    public GlShadowMap(GL gl, GlTextures textures)
    {
        _gl = gl;
        Texture = gl.GenTexture();
        textures.BindName(GlProgram.ShadowUnit, Texture);
        gl.TexImage2D(
            TextureTarget.Texture2D, 0, InternalFormat.DepthComponent24, ShadowView.Size, ShadowView.Size, 0, PixelFormat.DepthComponent, PixelType.UnsignedInt, null);
        // The card compares by itself and blends the answers of four neighbours.
        Set(TextureParameterName.TextureCompareMode, (int)TextureCompareMode.CompareRefToTexture);
        Set(TextureParameterName.TextureCompareFunc, (int)DepthFunction.Lequal);
        Set(TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        Set(TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        Set(TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        Drawing = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Drawing);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, Texture, 0);
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
    }

    /// <summary>The framebuffer to draw into.</summary>
    public uint Drawing { get; }

    private uint Texture { get; }

    private void Set(TextureParameterName name, int value) => _gl.TexParameter(TextureTarget.Texture2D, name, value);
}
