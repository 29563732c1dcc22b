using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>Binds textures to units, and manages their GPU copies.</summary>
/// <param name="blendsMipmaps">Whether filtering is trilinear; otherwise the nearest mipmap is used.</param>
internal sealed class GlTextures(GL gl, GlRetired retired, GlFences fences, bool blendsMipmaps)
{
    /// <summary>The texture unit for uploads. No shader uses it, so the bindings of the next draw stay as they are.</summary>
    public const int SpareUnit = 12;

    private const int UnitCount = SpareUnit + 1;

    /// <summary>The time after which a texture that was uploaded ahead and has not been drawn may be released.</summary>
    private const double MaxUndrawnSeconds = 10;

    private readonly ConditionalWeakTable<Texture, GlTexture> _premultiplied = [];
    private readonly ConditionalWeakTable<Texture, GlTexture> _straight = [];
    private readonly ConditionalWeakTable<RenderTexture, GlTarget> _targets = [];
    private readonly uint[] _bound = new uint[UnitCount];
    private readonly Texture _white = White();
    private int _activeUnit = -1;

    /// <summary>The number of samples per pixel in render textures that have a depth buffer and define no number of their own.</summary>
    public int Samples { get; init; } = 1;

    /// <summary>Binds a texture, or a white one for null.</summary>
    /// <param name="isStraight">Whether the shader expects straight alpha.</param>
    public void Bind(int unit, Texture? texture, bool isStraight)
    {
        texture = texture.Exists() ? texture : _white;
        if (texture is RenderTexture picture)
        {
            var target = TargetOf(picture);
            target.ResolveForReading();
            BindName(unit, target.Pixels.Name);
            return;
        }

        var copy = CopyOf(texture, isStraight);
        copy.WasDrawn = true;
        BindName(unit, copy.Name);
        if (copy.IsOutdated(texture))
        {
            fences.Submit();
            Activate(unit);
            copy.Update(texture);
        }
    }

    /// <summary>Uploads a texture, stopping at the stopwatch timestamp <paramref name="until"/>.</summary>
    /// <returns>Whether the upload is complete.</returns>
    public bool Prepare(Texture texture, long until)
    {
        // The copy for lit surfaces is created when they are drawn. Another copy that already exists is still kept up to date.
        if (!texture.IsUploadedAhead && !_premultiplied.TryGetValue(texture, out _))
        {
            texture.DropUpload();
            return true;
        }

        var copy = CopyOf(texture, isStraight: false);
        fences.Submit();
        BindForChange(SpareUnit, copy.Name);
        copy.Update(texture, until);
        return !copy.IsOutdated(texture);
    }

    /// <summary>Binds a texture and activates its unit, so that the following texture calls apply to it.</summary>
    public void BindForChange(int unit, uint name)
    {
        BindName(unit, name);
        Activate(unit);
    }

    /// <summary>Binds a texture by its OpenGL name, unless it is already bound.</summary>
    public void BindName(int unit, uint name)
    {
        if (_bound[unit] == name)
            return;
        Activate(unit);
        gl.BindTexture(TextureTarget.Texture2D, name);
        _bound[unit] = name;
    }

    /// <summary>Returns the framebuffers of a render texture, and creates them at the first use.</summary>
    public GlTarget TargetOf(RenderTexture texture)
    {
        if (_targets.TryGetValue(texture, out var target))
            return target;
        var pixels = new GlTexture(gl, retired, isStraight: false, blendsMipmaps);
        BindForChange(SpareUnit, pixels.Name);
        pixels.Allocate(texture);
        target = new GlTarget(gl, retired, fences, texture, pixels, SamplesOf(texture.Descriptor));
        _targets.Add(texture, target);
        return target;
    }

    public void Free(Texture texture)
    {
        if (_premultiplied.TryGetValue(texture, out var copy))
            copy.Dispose();
        if (_straight.TryGetValue(texture, out copy))
            copy.Dispose();
        _premultiplied.Remove(texture);
        _straight.Remove(texture);
        if (texture is not RenderTexture picture || !_targets.TryGetValue(picture, out var target))
            return;
        target.Dispose();
        _targets.Remove(picture);
    }

    /// <summary>Releases textures that were uploaded ahead some time ago and have not been drawn. The next use uploads them again.</summary>
    public void FreeUndrawn()
    {
        List<Texture> undrawn = [];
        foreach (var (texture, copy) in _premultiplied)
        {
            if (!copy.WasDrawn && !copy.IsOutdated(texture) && Stopwatch.GetElapsedTime(copy.CreatedAt).TotalSeconds > MaxUndrawnSeconds)
                undrawn.Add(texture);
        }

        foreach (var texture in undrawn)
        {
            if (_premultiplied.Remove(texture, out var copy))
                copy.Dispose();
        }
    }

    /// <summary>Drops the cached bindings, because OpenGL reuses the names of deleted textures.</summary>
    public void ResetBindings() => Array.Clear(_bound);

    private int SamplesOf(in RenderTextureDescriptor descriptor)
    {
        if (descriptor.AntiAliasing == 0)
            return descriptor.DepthBits == 0 ? 1 : Samples;
        return Math.Min(descriptor.AntiAliasing, gl.GetInteger(GLEnum.MaxSamples));
    }

    private GlTexture CopyOf(Texture texture, bool isStraight)
    {
        var copies = isStraight && !texture.SharesGpuCopy ? _straight : _premultiplied;
        if (copies.TryGetValue(texture, out var known))
            return known;
        var copy = new GlTexture(gl, retired, isStraight: copies == _straight, blendsMipmaps);
        copies.Add(texture, copy);
        return copy;
    }

    private void Activate(int unit)
    {
        if (_activeUnit == unit)
            return;
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        _activeUnit = unit;
    }

    private static Texture White()
    {
        var white = new Texture(1, 1, "White");
        white.SetPixel(0, 0, Color.White);
        return white;
    }
}
