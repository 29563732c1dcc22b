using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Owns a render texture and releases it when deleted.</summary>
public sealed class ManagedRenderTexture : Transient
{
    /// <summary>Creates an owner whose texture is assigned later. Not used at present.</summary>
    public ManagedRenderTexture(Scope? scope, bool isTemporary) : this(scope, null, isTemporary)
    {
    }

    /// <param name="scope">The owning scope, or null if the caller deletes this object.</param>
    /// <param name="renderTexture">The texture to own.</param>
    /// <param name="isTemporary">Whether the texture goes back to the engine's pool.</param>
    public ManagedRenderTexture(Scope? scope, RenderTexture? renderTexture, bool isTemporary) : base("Managed Render Texture")
    {
        RenderTexture = renderTexture;
        IsTemporary = isTemporary;
        Deleted += _ => Release();
        // Do this last, because a scope that has already ended deletes this object immediately.
        if (scope != null)
            DependsOn(scope);
    }

    /// <summary>Creates a texture with the settings of another one. Not used at present.</summary>
    public ManagedRenderTexture(Scope? scope, RenderTexture textureToCopy)
        : this(scope, new RenderTexture(textureToCopy), isTemporary: false)
    {
    }

    public ManagedRenderTexture(Scope? scope, in RenderTextureDescriptor desc)
        : this(scope, new RenderTexture(desc), isTemporary: false)
    {
    }

    public ManagedRenderTexture(
        Scope? scope, int width, int height, int depth, RenderTextureFormat format = RenderTextureFormat.Argb32,
        RenderTextureReadWrite readWrite = RenderTextureReadWrite.Default)
        : this(scope, new RenderTextureDescriptor(width, height, depth, format) { ReadWrite = readWrite })
    {
    }

    public RenderTexture? RenderTexture { get; set; }

    public bool IsReleased { get; private set; }

    public bool IsTemporary { get; }

    /// <summary>Takes a texture from the engine's pool; its initial content is undefined.</summary>
    /// <param name="scope">The owning scope, or null if the caller deletes this object.</param>
    /// <param name="antiAliasing">Samples per pixel; with 0 the device chooses.</param>
    public static ManagedRenderTexture GetTemporary(
        Scope? scope, int width, int height, int depthBuffer = 0, RenderTextureFormat format = RenderTextureFormat.Argb32,
        RenderTextureReadWrite readWrite = RenderTextureReadWrite.Default, int antiAliasing = 0) =>
        GetTemporary(scope, new RenderTextureDescriptor(width, height, depthBuffer, format) { ReadWrite = readWrite, AntiAliasing = antiAliasing });

    /// <inheritdoc cref="GetTemporary(Scope?, int, int, int, RenderTextureFormat, RenderTextureReadWrite, int)"/>
    public static ManagedRenderTexture GetTemporary(Scope? scope, in RenderTextureDescriptor descriptor) =>
        new(scope, RenderTexture.GetTemporary(descriptor), isTemporary: true);

    /// <summary>Frees the texture now. Doing so twice is harmless.</summary>
    public void Release()
    {
        if (IsReleased)
            return;
        IsReleased = true;
        if (RenderTexture == null)
            return;
        if (IsTemporary)
            RenderTexture.ReleaseTemporary(RenderTexture);
        else
            RenderTexture.Destroy();
    }
}
