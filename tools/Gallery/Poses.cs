using System;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The key poses of a rig with their names: "poses-Kid" is the first page, and "poses-Kid-2" the second one.</summary>
public sealed class Poses(string name) : GalleryScene
{
    private const int PageSize = 40;
    private const float ColumnWidth = 1.25f;

    /// <summary>The figures face the camera, slightly turned to one side.</summary>
    private const float Yaw = 162;

    /// <summary>The height of a jumping figure with its name.</summary>
    private const float RowHeight = 1.75f;

    public override float ShotAfter => 0.05f;

    public override void Build()
    {
        var (rig, page) = SplitPage(name);
        var source = AnimationSources.Library.Rig(rig);
        var actor = new RigFigure(source);
        var names = PageOf(source.PoseNames, page, PageSize);
        var columns = (int)MathF.Ceiling(MathF.Sqrt(names.Length * Picture.Aspect * RowHeight / ColumnWidth));
        var rows = (names.Length + columns - 1) / columns;
        var height = Math.Max(rows * RowHeight, columns * ColumnWidth / Picture.Aspect);
        Picture.FlatCamera(height);
        for (var i = 0; i < names.Length; i++)
        {
            var place = new Vector3((i % columns - (columns - 1) / 2f) * ColumnWidth, (rows / 2f - 1 - i / columns) * RowHeight + 0.25f, 0);
            var figure = actor.Place(names[i], place, Yaw);
            var animator = figure.Get<Animator>() ?? figure.Add<Animator>();
            animator.Controller = null;
            _ = new PoseBlend(animator, new PoseInput(AnimationSources.Clip(source, names[i])));
            Picture.Label(names[i], place + new Vector3(0, -0.12f, -2), 0.12f);
        }
    }
}
