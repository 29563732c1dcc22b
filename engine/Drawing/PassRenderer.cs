namespace GameEngine;

/// <summary>Sends the visible part of a camera pass to the graphics device.</summary>
internal sealed class PassRenderer(DrawingModule module, IGraphicsDevice device)
{
    private readonly TriangleCuller _culler = new();
    private readonly ExposedParts _exposed = new();
    private readonly ShadowRenderer _shadows = new(module, device);

    public void Draw(CameraPass pass)
    {
        var isCulled = pass is { Replacement: null, IsOrthographic: false };
        if (isCulled)
            _culler.Start(pass);
        var showsBackground = pass.FirstVisibleItem == null;
        var view = pass.View;
        if (showsBackground && view.Shadows.X > 0)
            _shadows.Draw(pass, ref view);
        else
            view.Shadows = default;
        // Do this before the target is set, because a software renderer may still be filling the last frame's pixels there.
        UploadGeometry(pass.List, isCulled);

        // A device with multisampling is a GPU, which is fast enough, or draws a screenshot.
        if (module.Resolution.IsReduced && !device.HasMultisampling && ReducedView.IsPossible(pass))
        {
            DrawReduced(pass, view);
            return;
        }

        DrawAtFullResolution(pass, view, showsBackground);
    }

    /// <summary>Forgets destroyed objects. Call it in every frame.</summary>
    public void ReleaseDestroyed() => _shadows.ReleaseDestroyed();

    /// <summary>Draws a sorted list whose positions are window pixels.</summary>
    public void DrawOnWindow(DrawList list, in ViewValues view)
    {
        device.SetTarget(null, new PixelArea(0, 0, Window.Width, Window.Height));
        device.SetView(view);
        device.SetVertices(list.Vertices);
        for (var next = 0; next < list.Count;)
            next = DrawRun(list, next, null);
    }

    private void DrawAtFullResolution(CameraPass pass, in ViewValues view, bool showsBackground)
    {
        var multisampled = MultisampledTargetFor(pass);
        // This camera draws over what earlier ones have drawn, so copy that first.
        if (multisampled != null && pass.Clear == CameraClear.Depth)
            device.Copy(null, multisampled);
        device.SetTarget(multisampled ?? pass.Target, pass.Area);
        if (pass.Clear != CameraClear.Nothing)
            device.Clear(showsBackground && pass.Clear == CameraClear.Color ? pass.Background : null);
        if (pass.Clear == CameraClear.Sky)
            HideCoveredAreas(pass);
        device.SetView(view);
        DrawItems(pass);
        if (multisampled == null)
            return;

        device.Copy(multisampled, null);
        device.SetTarget(null, pass.Area);
        RenderTexture.ReleaseTemporary(multisampled);
    }

    /// <summary>Draws a view of the world into a smaller target, enlarges the result, and adds the labels at their full resolution.</summary>
    private void DrawReduced(CameraPass pass, ViewValues view)
    {
        // The last frame would otherwise be presented only after this view has been drawn.
        using (new DeviceTimer())
            WindowModule.Current.PresentFrame();
        var reduced = ReducedView.GetTarget(pass.Area);
        device.SetTarget(reduced, new PixelArea(0, 0, reduced.Width, reduced.Height));
        device.Clear(null);
        foreach (var covered in pass.HiddenAreas)
            HideArea(ReducedView.CoveredArea(covered, pass.Area));
        device.SetView(view with { Focus = FocusHole.Scaled(view.Focus, pass.Area, ReducedView.Scale) });
        var firstTransparent = DrawSolidItemsAndSky(pass);
        DrawTransparentItems(pass.List, firstTransparent, areLabels: false);

        device.SetTarget(pass.Target, pass.Area);
        var labels = ReducedView.AreaOfLabels(pass);
        if (!labels.IsEmpty)
        {
            device.Clear(null);
            device.CopyDepth(reduced, labels);
        }

        device.Copy(reduced, pass.Target, pass.Area);
        device.SetTarget(pass.Target, pass.Area);
        device.SetView(view);
        DrawTransparentItems(pass.List, firstTransparent, areLabels: true);
        RenderTexture.ReleaseTemporary(reduced);
    }

    private void DrawTransparentItems(DrawList list, int first, bool areLabels)
    {
        for (var next = first; next < list.Count;)
            next = ReducedView.IsLabel(list.Sorted(next)) == areLabels ? DrawRun(list, next, null) : next + 1;
    }

    /// <summary>Excludes the areas that later passes cover from drawing.</summary>
    private void HideCoveredAreas(CameraPass pass)
    {
        foreach (var covered in pass.HiddenAreas)
            HideArea(covered.Intersection(pass.Area));
    }

    private void HideArea(PixelArea area)
    {
        if (!area.IsEmpty)
            device.HideArea(area);
    }

    /// <summary>Returns a temporary target for a view that fills the window and shows models, because the window has no multisampling.</summary>
    private RenderTexture? MultisampledTargetFor(CameraPass pass)
    {
        var fillsWindow = pass.Target == null && pass.Area == new PixelArea(0, 0, Window.Width, Window.Height);
        if (!device.HasMultisampling || !fillsWindow || pass.Clear == CameraClear.Nothing)
            return null;
        if (pass.Clear != CameraClear.Sky && !HasMeshes(pass.List))
            return null;
        return RenderTexture.GetTemporary(Window.Width, Window.Height, 24, name: "Multisampled");
    }

    private static bool HasMeshes(DrawList list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (list.Item(i).Mesh != null)
                return true;
        }

        return false;
    }

    private void UploadGeometry(DrawList list, bool isCulled)
    {
        var indices = isCulled ? _culler.Finish() : [];
        if (list.Vertices.Length > 0)
            device.SetVertices(list.Vertices);
        if (list.Bones.Length > 0)
            device.SetBones(list.Bones);
        if (indices.Length > 0)
            device.SetCulledIndices(indices);
    }

    private void DrawItems(CameraPass pass)
    {
        var list = pass.List;
        var next = 0;
        if (pass.FirstVisibleItem is { } firstVisible)
        {
            // A hidden UI mask may still clip visible items of a higher sorting order.
            for (; next < firstVisible; next++)
            {
                if (list.Sorted(next).Clip.WritesStencil)
                    DrawRun(list, next, pass.Replacement);
            }
        }
        else
        {
            next = DrawSolidItemsAndSky(pass);
        }

        while (next < list.Count)
            next = IsBackground(list.Sorted(next), pass) ? DrawBackground(list, next, pass.Area) : DrawRun(list, next, pass.Replacement);
    }

    /// <summary>Draws everything behind the transparent items, and returns the index of the first one.</summary>
    private int DrawSolidItemsAndSky(CameraPass pass)
    {
        var list = pass.List;
        var next = 0;
        while (next < list.Count && DrawList.IsOpaqueQueue(list.Sorted(next).Order.Queue))
            next = DrawRun(list, next, pass.Replacement);
        // The sky follows the opaque items, so that it shades only the pixels that they leave free.
        if (pass.Clear == CameraClear.Sky)
            device.DrawSky(pass.SkyDirections);
        return next;
    }

    private static bool IsBackground(in DrawItem item, CameraPass pass) => !item.OpaqueArea.IsEmpty && pass.Replacement == null;

    /// <summary>Draws a large opaque UI element only where no panel hides it, and returns the next index.</summary>
    private int DrawBackground(DrawList list, int index, PixelArea area)
    {
        var item = list.Sorted(index);
        var around = item.Clip.Area == default ? area : PixelArea.Of(item.Clip.Area).Intersection(area);
        foreach (var part in _exposed.Of(list, index, around))
        {
            item.Clip = item.Clip with { Area = new Rect(part.X, part.Y, part.Width, part.Height) };
            device.Draw(item, item.Material.Shader);
            FrameStats.AddDraw(item.Triangles);
        }

        return index + 1;
    }

    /// <summary>Draws an item together with the following ones that need no state change, and returns the index after them.</summary>
    private int DrawRun(DrawList list, int index, Shader? replacement)
    {
        var item = list.Sorted(index);
        var next = index + 1;
        while (next < list.Count && DrawList.CanMerge(item, list.Sorted(next)))
        {
            item.VertexCount += list.Sorted(next).VertexCount;
            next++;
        }

        if (item.Mesh != null && item.Triangles == 0)
            return next;
        if (item.MaskUse != MaskUse.None && list.ChooseMasks(item.Order.SortingOrder))
            DrawMasks(list);
        var shader = item.Material.Shader;
        // UI shaders are never replaced: they already write correct alpha, and no other shader can draw glyphs.
        if (replacement != null && !shader.Kind.IsInterface)
            shader = replacement;
        device.Draw(item, shader);
        FrameStats.AddDraw(item.Triangles);
        return next;
    }

    private void DrawMasks(DrawList list)
    {
        device.ClearMasks();
        foreach (var (mask, item) in list.ChosenMasks)
            device.DrawMask(item, mask.AlphaCutoff);
    }
}
