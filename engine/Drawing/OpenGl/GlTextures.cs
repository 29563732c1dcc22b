using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>Binds textures to units, and keeps the graphics card's copies of them.</summary>
internal sealed class GlTextures(GL gl, GlRetired retired)
{
    private const int Units = 17;

    /// <summary>No shader reads here, so a new texture takes the place of none that the next draw needs.</summary>
    private const int SpareUnit = 12;

    private readonly ConditionalWeakTable<Texture, GlTexture> _multiplied = [];
    private readonly ConditionalWeakTable<Texture, GlTexture> _straight = [];
    private readonly ConditionalWeakTable<RenderTexture, GlTarget> _targets = [];
    private readonly uint[] _bound = new uint[Units];
    private readonly Texture _white = White();
    private int _unit = -1;

    /// <summary>How many samples a pixel has in targets with a depth buffer.</summary>
    public int Samples { get; init; } = 1;

    /// <summary>Binds a texture, or white where there is none.</summary>
    /// <param name="isStraight">Whether the shader wants colours without their alpha multiplied in.</param>
    public void Bind(int unit, Texture? texture, bool isStraight)
    {
        texture = texture.Exists() ? texture : _white;
        if (texture is RenderTexture picture)
        {
            var target = TargetOf(picture);
            target.Reading();
            BindName(unit, target.Pixels.Name);
            return;
        }

        var copy = CopyOf(texture, isStraight);
        BindName(unit, copy.Name);
        if (copy.IsBehind(texture))
        {
            Activate(unit);
            copy.Follow(texture);
        }
    }

    /// <summary>Sends a texture to the card, or the part of it for which there is time until that time stamp.</summary>
    /// <returns>Whether all of it is there.</returns>
    public bool Prepare(Texture texture, long until)
    {
        var copy = CopyOf(texture, isStraight: false);
        BindName(SpareUnit, copy.Name);
        Activate(SpareUnit);
        copy.Follow(texture, until);
        return !copy.IsBehind(texture);
    }

    public void BindName(int unit, uint name, TextureTarget kind = TextureTarget.Texture2D)
    {
        if (_bound[unit] == name)
            return;
        Activate(unit);
        gl.BindTexture(kind, name);
        _bound[unit] = name;
    }

    public GlTarget TargetOf(RenderTexture texture)
    {
        if (_targets.TryGetValue(texture, out var target))
            return target;
        var pixels = new GlTexture(gl, retired, isStraight: false);
        BindName(SpareUnit, pixels.Name);
        Activate(SpareUnit);
        pixels.Reserve(texture);
        target = new GlTarget(gl, retired, texture, pixels, Samples);
        _targets.Add(texture, target);
        return target;
    }

    public void Free(Texture texture)
    {
        if (_multiplied.TryGetValue(texture, out var copy))
            copy.Dispose();
        if (_straight.TryGetValue(texture, out copy))
            copy.Dispose();
        _multiplied.Remove(texture);
        _straight.Remove(texture);
        if (texture is not RenderTexture picture || !_targets.TryGetValue(picture, out var target))
            return;
        target.Dispose();
        _targets.Remove(picture);
    }

    /// <summary>Names may come back for other textures once some were freed.</summary>
    public void ForgetBound() => System.Array.Clear(_bound);

    private GlTexture CopyOf(Texture texture, bool isStraight)
    {
        var copies = isStraight ? _straight : _multiplied;
        if (!copies.TryGetValue(texture, out var copy))
            copies.Add(texture, copy = new GlTexture(gl, retired, isStraight));
        return copy;
    }

    private void Activate(int unit)
    {
        if (_unit == unit)
            return;
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        _unit = unit;
    }

    private static Texture White()
    {
        var white = new Texture(1, 1, "White");
        white.SetPixel(0, 0, Color.White);
        return white;
    }
}
