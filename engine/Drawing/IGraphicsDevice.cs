using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The GPU operations that the engine needs. Row 0 is the bottom row.</summary>
/// <remarks>Colours are passed with straight alpha, but the pixels of targets have premultiplied alpha.</remarks>
internal interface IGraphicsDevice : IDisposable
{
    /// <summary>Whether draw calls have an effect.</summary>
    /// <remarks>Otherwise cameras collect what they see only if <see cref="EngineOptions.BuildsDrawLists"/> is set.</remarks>
    bool IsDrawing { get; }

    /// <summary>Whether render textures with a depth buffer have multisampling. The window never has.</summary>
    bool HasMultisampling { get; }

    /// <summary>Directs the following draws into an area of a target; null is the window.</summary>
    void SetTarget(RenderTexture? target, PixelArea area);

    /// <summary>Clears the area set by <see cref="SetTarget"/>. A null colour keeps the colour buffer.</summary>
    void Clear(Color? color);

    /// <summary>Fills the depth buffer in a part of the area set by <see cref="SetTarget"/>, so that the depth test rejects pixels there.</summary>
    void HideArea(PixelArea area);

    /// <summary>Sets the camera and environment values for the following draws.</summary>
    void SetView(in ViewValues view);

    /// <summary>Directs the following shadow casters into an area of the static shadow map.</summary>
    void BeginStaticShadows(PixelArea area, bool clears);

    /// <summary>Clears the shadow map of the moving casters, and directs the following shadow casters into it.</summary>
    void BeginMovingShadows();

    /// <summary>Draws an item into the shadow map that has been begun.</summary>
    void DrawShadowCaster(in DrawItem item);

    /// <summary>Merges the moving casters and a part of the static shadow map into the map that lit surfaces sample.</summary>
    /// <param name="staticArea">The area of the static shadow map that the view occupies; null leaves the static casters out.</param>
    /// <param name="areas">The texels to merge. The others keep their depths.</param>
    void MergeShadows(PixelArea? staticArea, List<PixelArea> areas);

    /// <summary>Draws the sky into the pixels that are still empty.</summary>
    void DrawSky(in Matrix4x4 toDirection);

    /// <summary>Uploads the generated vertices for the following draws.</summary>
    void SetVertices(ReadOnlySpan<DrawVertex> vertices);

    /// <summary>Uploads the bone matrices for the following draws, three rows each.</summary>
    void SetBones(ReadOnlySpan<Vector4> rows);

    /// <summary>Uploads an index list for the following draws.</summary>
    /// <remarks>Items with a <see cref="DrawItem.FirstCulledIndex"/> use it instead of the triangles of their submesh.</remarks>
    void SetCulledIndices(ReadOnlySpan<int> indices);

    /// <summary>Draws an item with a shader, which need not be that of its material.</summary>
    void Draw(in DrawItem item, Shader shader);

    /// <summary>Removes all sprite masks from the stencil buffer.</summary>
    void ClearMasks();

    /// <summary>Adds the item's pixels to the sprite masks in the stencil buffer, without drawing any colour.</summary>
    void DrawMask(in DrawItem item, float cutout);

    /// <summary>Copies a whole target, stretched if the sizes differ; null is the window.</summary>
    /// <param name="source">The picture to copy.</param>
    /// <param name="target">The target to copy it to.</param>
    /// <param name="area">The part of the target that the picture fills; null is all of it.</param>
    void Copy(RenderTexture? source, RenderTexture? target, PixelArea? area = null);

    /// <summary>Stretches a picture's depth buffer over the area set by <see cref="SetTarget"/>, and changes only a part of the target.</summary>
    void CopyDepth(RenderTexture source, PixelArea part);

    /// <summary>Reads pixels as <see cref="Color.Packed"/>, starting with the bottom row.</summary>
    void ReadPixels(RenderTexture? source, PixelArea area, Span<uint> into);

    /// <summary>Uploads a texture ahead of its first use, stopping at the stopwatch timestamp <paramref name="until"/>.</summary>
    /// <returns>Whether the upload is complete.</returns>
    bool Prepare(Texture texture, long until);

    /// <summary>Releases the GPU copy of a destroyed texture.</summary>
    void Free(Texture texture);

    /// <summary>Releases textures that were uploaded ahead and then not needed. <see cref="DeleteUnused"/> deletes them.</summary>
    void FreeUndrawn();

    /// <summary>Deletes the GPU objects that are no longer used.</summary>
    void DeleteUnused();

    /// <summary>Starts to fill the pixels of everything drawn so far, if that happens on other processor cores.</summary>
    /// <returns>Whether the next frame should begin before this one is presented, because its pixels are still being filled.</returns>
    bool FillInBackground();
}
