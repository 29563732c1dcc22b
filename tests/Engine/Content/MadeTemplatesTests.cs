/*
 * Builds the generated interface templates into a temporary pack, lays each one out on a canvas
 * and looks for buttons that are too small, leave the screen or overlap. The build must be free of
 * problems and the host must have mounted the pack before FaultsOf can load a template by its
 * path. FaultsOf yields a line per fault, and the test joins these lines, so one failed run lists
 * the faults of the templates together.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using EngineWidgets;
using GameEngine;
using Tests.Support;
using WrenfoldTools.Content;
using WrenfoldTools.Content.Recipes;
using Xunit;

namespace Tests.Content;

/// <summary>The interface templates that are generated, all of them, as a child would meet them.</summary>
public sealed class MadeTemplatesTests : FlowTestBase
{
    private static readonly Vector2 Screen = new(1152, 784);
    private static readonly string Content = Path.Combine(ProjectFolder.Top, "content");

    private readonly string _folder = Directory.CreateTempSubdirectory("wrenfold-made-").FullName;

    public override void Dispose()
    {
        // The test's using declarations have disposed the host and the pack by now. An open pack
        // file could keep the folder from being deleted.
        Directory.Delete(_folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void NoButtonLeavesTheScreenOrCoversAnother()
    {
        var report = ContentBuild.Run(new ContentOptions
        {
            Sources = Content,
            Output = _folder,
            Steps = [new TemplateRecipes(), new AssetStep()],
        });
        Assert.Empty(report.Problems);

        using var host = new EngineHost(new EngineOptions { Packs = [Path.Combine(_folder, "content.pack")] });
        using var pack = new PackFile(Path.Combine(_folder, "content.pack"));
        // In templates made by hand, buttons take turns at one place, grow, or are put in place by code: those are played instead.
        var made = pack.Entries.Where(
            static entry => entry.Type == nameof(ObjectTemplate) && !File.Exists(Path.Combine(Content, "assets", entry.Path + ".template.json")));
        // FaultsOf runs lazily, so ToArray makes it do its work here, while the host is running.
        var faults = made.SelectMany(static entry => FaultsOf(entry.Path)).ToArray();
        Assert.True(faults.Length == 0, string.Join("\n", faults));
    }

    private static IEnumerable<string> FaultsOf(string path)
    {
        // A template without a UiRect at its root is not part of the interface and has no area to
        // measure.
        if (ContentPack.Load<ObjectTemplate>(path)!.Root.Get<UiRect>() == null)
            yield break;
        var canvas = new SceneObject("Canvas").Add<UiCanvas>();
        canvas.UiRect.Size = Screen;
        var root = ContentPack.Load<ObjectTemplate>(path)!.Instantiate(parent: canvas.Transform);
        // No frame of the host runs between building and measuring, so the layout is brought up to
        // date here.
        UiCanvas.UpdateNow();
        // Distinct matters when one object carries two of these parts: its rectangle would
        // otherwise be listed twice and reported as covering itself.
        var buttons = root.GetBelow<UiPart>(inactiveToo: true)
            .Where(static part => part is UiButton or UiToggle or TeacherDashboardButton)
            .Select(static part => part.UiRect).Distinct()
            .Select(rect => (rect.Transform, Area: AreaOf(rect, canvas.Transform))).ToArray();
        canvas.SceneObject.Destroy();
        for (var i = 0; i < buttons.Length; i++)
        {
            var (place, area) = buttons[i];
            // A button of 60 by 60 passes on a path with "TeacherPlatform" and is reported
            // elsewhere.
            var least = path.Contains("TeacherPlatform") ? 44 : 72;
            if (area.Width < least || area.Height < least)
                yield return $"{path}: {place.Name} is too small: {area.Size}";
            // The canvas has its origin in the middle, so X runs from -576 to 576 and Y from -392
            // to 392. One unit of tolerance is added: a right edge at 577 passes, one at 578 does
            // not.
            if (area.X < -Screen.X / 2 - 1 || area.Right > Screen.X / 2 + 1 || area.Y < -Screen.Y / 2 - 1 || area.Top > Screen.Y / 2 + 1)
                yield return $"{path}: {place.Name} leaves the screen: {area.Position} {area.Size}";
            // Comparing only with the buttons before this one reports a pair once and not twice.
            foreach (var (other, otherArea) in buttons.Take(i))
            {
                if (area.Overlaps(otherArea) && !IsBelow(place, other) && !IsBelow(other, place))
                    yield return $"{path}: {place.Name} covers {other.Name}";
            }
        }
    }

    private static bool IsBelow(Transform place, Transform other)
    {
        // The walk starts at the parent, so a transform does not count as below itself.
        for (var above = place.Parent; above != null; above = above.Parent)
        {
            if (above == other)
                return true;
        }

        return false;
    }

    private static Rect AreaOf(UiRect rect, Transform canvas)
    {
        var corners = Array.ConvertAll(rect.WorldCorners, canvas.PointToLocal);
        return Rect.FromCorners(new Vector2(corners[0].X, corners[0].Y), new Vector2(corners[2].X, corners[2].Y));
    }
}
