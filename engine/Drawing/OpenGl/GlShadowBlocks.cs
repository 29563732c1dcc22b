using System.Collections.Generic;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The texture from which lit surfaces read the shadow map. Each texel contains 2 x 2 texels of the map.</summary>
/// <remarks>
/// A software renderer spends most of a shadow test on fetching texels, and four channels cost hardly more than one. Whenever it binds a texture that
/// has recently been drawn into, it also waits until all its threads are idle. Surfaces therefore read a copy there.
/// </remarks>
internal sealed unsafe class GlShadowBlocks
{
    /// <summary>The width and height in texels.</summary>
    public const int Size = ShadowRenderer.MapSize / 2;

    private readonly GL _gl;
    private readonly GlTextures _textures;
    private readonly uint _drawn;

    public GlShadowBlocks(GL gl, GlTextures textures, bool isSoftware)
    {
        _gl = gl;
        _textures = textures;
        _drawn = CreateTexture();
        Framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Framebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, _drawn, 0);
        Texture = isSoftware ? CreateTexture() : _drawn;
    }

    /// <summary>The texture to read from.</summary>
    public uint Texture { get; }

    /// <summary>The framebuffer to draw into. Call <see cref="Publish"/> afterwards.</summary>
    public uint Framebuffer { get; }

    /// <summary>The texels that belong to an area of the shadow map, with one more on each side for rounding.</summary>
    public static PixelArea AreaOf(PixelArea inMap) =>
        new PixelArea(inMap.X / 2 - 1, inMap.Y / 2 - 1, inMap.Width / 2 + 3, inMap.Height / 2 + 3).Intersection(new PixelArea(0, 0, Size, Size));

    /// <summary>Makes areas of the shadow map that have been drawn visible in <see cref="Texture"/>. The framebuffer must still be bound.</summary>
    public void Publish(List<PixelArea> areas)
    {
        if (Texture == _drawn)
            return;
        _textures.BindForChange(GlProgram.ShadowUnit, Texture);
        foreach (var inMap in areas)
        {
            var area = AreaOf(inMap);
            _gl.CopyTexSubImage2D(TextureTarget.Texture2D, 0, area.X, area.Y, area.X, area.Y, (uint)area.Width, (uint)area.Height);
        }
    }

    private uint CreateTexture()
    {
        var texture = _gl.GenTexture();
        _textures.BindForChange(GlProgram.ShadowUnit, texture);
        _gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba16, Size, Size, 0, PixelFormat.Rgba, PixelType.UnsignedShort, null);
        Set(TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Nearest);
        Set(TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Nearest);
        Set(TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        return texture;

        void Set(TextureParameterName name, int value) => _gl.TexParameter(TextureTarget.Texture2D, name, value);
    }
}
