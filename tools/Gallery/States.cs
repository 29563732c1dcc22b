/*
 * Lays out one page of animator states as a grid, with three frozen figures and a label for each
 * state. Build finds the controller by name, takes the page's states, fits the camera to the grid
 * and then places the figures. They are built on a rig if the rules know one with joints for this
 * controller, and otherwise by ToyThing from the controller itself.
 */
using System;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Each state in the first layer of an animator controller, at three moments.</summary>
/// <remarks>It is opened as "states-StudentAnimController", for example, or as "states-StudentAnimController-2" for the second page.</remarks>
public sealed class States(string name) : GalleryScene
{
    private const int PageSize = 32;
    private const float ColumnWidth = 1.15f;
    private const float RowHeight = 1.8f;

    /// <summary>The figures face the camera, slightly turned to one side.</summary>
    private const float Yaw = 150;

    private static readonly float[] Moments = [0.2f, 0.5f, 0.8f];

    public override float ShotAfter => 0.05f;

    public override void Build()
    {
        var (controllerName, page) = SplitPage(name);
        var path = ChosenFrom(AnimationSources.Controllers, controllerName, static path => path);
        var controller = ContentPack.Load<AnimatorAsset>(path)!;
        var states = PageOf(controller.Layers[0].States, page, PageSize);
        // Each state is wide, so there are about twice as many rows as columns: 8 states give 2
        // columns and 4 rows, and a full page of 32 gives 4 and 8.
        var columns = Math.Min((int)MathF.Ceiling(MathF.Sqrt(states.Length / 2f)), 4);
        var rows = (states.Length + columns - 1) / columns;
        var width = (Moments.Length + 0.2f) * ColumnWidth;
        // The width is divided by the aspect to compare it as a height; the larger need wins, so
        // nothing is cut off.
        Picture.FlatCamera(Math.Max(rows * RowHeight, columns * width / Picture.Aspect));
        var rig = AnimationSources.Rules.RigOf(path) is { } known ? AnimationSources.Library.Rig(known) : null;
        var actor = rig is { Joints.Count: > 0 } ? new RigFigure(rig) : null;
        for (var i = 0; i < states.Length; i++)
        {
            var left = (i % columns - columns / 2f) * width + ColumnWidth * 0.6f;
            var height = (rows / 2f - 1 - i / columns) * RowHeight + 0.3f;
            for (var moment = 0; moment < Moments.Length; moment++)
            {
                var place = new Vector3(left + moment * ColumnWidth, height, 0);
                var figure = actor?.Place(states[i].Name, place, Yaw) ?? ToyThing.Place(controller, place);
                var animator = figure.Get<Animator>() ?? figure.Add<Animator>();
                animator.Controller = controller;
                // With no speed, the pose stays at the moment given to Play.
                animator.Speed = 0;
                animator.Play(states[i].Name, 0, Moments[moment]);
            }

            Picture.Label(states[i].Name, new Vector3(left + ColumnWidth, height - 0.13f, -2), 0.14f);
        }
    }
}
