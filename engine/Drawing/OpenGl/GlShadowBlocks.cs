using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The texture from which lit surfaces read the shadow map, with its framebuffer. Each texel contains 2 x 2 texels of the map.</summary>
/// <remarks>A software renderer spends most of a shadow test on fetching texels, and four channels cost hardly more than one.</remarks>
internal sealed unsafe class GlShadowBlocks
{
    /// <summary>The width and height in texels.</summary>
    public const int Size = ShadowRenderer.MapSize / 2;

    public GlShadowBlocks(GL gl, GlTextures textures)
    {
        Texture = gl.GenTexture();
        textures.BindForChange(GlProgram.ShadowUnit, Texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba16, Size, Size, 0, PixelFormat.Rgba, PixelType.UnsignedShort, null);
        Set(TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Nearest);
        Set(TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Nearest);
        Set(TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        Framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Framebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Texture, 0);

        void Set(TextureParameterName name, int value) => gl.TexParameter(TextureTarget.Texture2D, name, value);
    }

    public uint Texture { get; }

    public uint Framebuffer { get; }
}
