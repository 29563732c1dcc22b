/*
 * Builds the project's own content into a temporary folder, opens the resulting pack, and measures
 * the buttons of the templates that have no authored source file. For each such template, FaultsOf
 * gets the buttons and their areas from ButtonsOf and yields one message per broken rule: too
 * small, off the screen, or overlapping. The test joins these messages, so one run shows every
 * fault. Templates can be loaded only while the engine host that holds the pack is running.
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

namespace Tests.ContentBuilder;

/// <summary>Tests the layout of all generated interface templates.</summary>
public sealed class GeneratedTemplatesTests : FlowTestBase
{
    /// <summary>
    /// In units of the canvas, for width and height alike. FaultsOf picks the limit by path, so a
    /// 60 by 60 button passes in a teacher template and fails in any other.
    /// </summary>
    private const float LeastButtonSizeForChildren = 72;
    private const float LeastButtonSizeForTeachers = 44;

    /// <summary>The canvas's reference size around its centre, with a tolerance of one unit for rounding.</summary>
    private static readonly Rect Screen = Rect.FromCorners(new Vector2(-577, -393), new Vector2(577, 393));
    private static readonly string Content = Path.Combine(ProjectFolder.Top, "content");

    private readonly string _folder = Directory.CreateTempSubdirectory("wrenfold-generated-").FullName;

    public override void Dispose()
    {
        Directory.Delete(_folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void ButtonsOfGeneratedTemplatesAreLargeEnoughOnTheScreenAndDoNotOverlap()
    {
        var report = ContentBuild.Run(new ContentOptions
        {
            Sources = Content,
            Output = _folder,
            Steps = [new TemplateRecipes(), new AssetStep()],
        });
        // Checked first, so that a failed build shows its own problems and not the faults that
        // follow from them.
        Assert.Empty(report.Problems);

        using var host = new EngineHost(new EngineOptions { Packs = [Path.Combine(_folder, "content.pack")] });
        using var pack = new PackFile(Path.Combine(_folder, "content.pack"));
        // Authored templates are left to the end-to-end tests: their buttons may take turns at one place, grow, or be positioned by code.
        var generated = pack.Entries.Where(
            static entry => entry.Type == nameof(ObjectTemplate) && !File.Exists(Path.Combine(Content, "assets", entry.Path + ".template.json")));
        // FaultsOf is lazy. ToArray runs it once, here, while the host is still there to load
        // templates.
        var faults = generated.SelectMany(static entry => FaultsOf(entry.Path)).ToArray();
        Assert.True(faults.Length == 0, string.Join("\n", faults));
    }

    private static IEnumerable<string> FaultsOf(string path)
    {
        // A template whose root has no UiRect is not laid out on a canvas, so it has no areas to
        // check.
        if (ContentPack.Load<ObjectTemplate>(path)!.Root.Get<UiRect>() == null)
            yield break;
        var leastSize = path.Contains("TeacherPlatform") ? LeastButtonSizeForTeachers : LeastButtonSizeForChildren;
        var buttons = ButtonsOf(path);
        for (var i = 0; i < buttons.Length; i++)
        {
            var (button, area) = buttons[i];
            if (area.Width < leastSize || area.Height < leastSize)
                yield return $"{path}: {button.Name} is too small: {area.Size}";
            if (area.X < Screen.X || area.Right > Screen.Right || area.Y < Screen.Y || area.Top > Screen.Top)
                yield return $"{path}: {button.Name} leaves the screen: {area.Position} {area.Size}";
            // Comparing only with earlier buttons takes each pair once: for three buttons, 1 with
            // 0, then 2 with 0 and 1.
            foreach (var (other, otherArea) in buttons.Take(i))
            {
                // A button may lie on one that contains it. Both directions are tested, so the
                // order of the list does not matter.
                if (area.Overlaps(otherArea) && !IsBelow(button, other) && !IsBelow(other, button))
                    yield return $"{path}: {button.Name} covers {other.Name}";
            }
        }
    }

    /// <summary>Lays the template out on a canvas of the reference size, and returns its buttons with their areas on it.</summary>
    private static (Transform Button, Rect Area)[] ButtonsOf(string path)
    {
        var canvas = new SceneObject("Canvas").Add<UiCanvas>();
        // Half of this size is 576 by 392. Screen adds the tolerance of one to that, so the two
        // must change together.
        canvas.UiRect.Size = new Vector2(1152, 784);
        var root = ContentPack.Load<ObjectTemplate>(path)!.Instantiate(parent: canvas.Transform);
        // The corners read below are right only after the layout has been calculated.
        UiCanvas.UpdateNow();
        // Inactive buttons count too. Distinct is needed because two matching parts on one object
        // share a UiRect, and the object would otherwise be reported as covering itself.
        var buttons = root.GetBelow<UiPart>(inactiveToo: true)
            .Where(static part => part is UiButton or UiToggle or TeacherDashboardButton)
            .Select(static part => part.UiRect).Distinct()
            .Select(rect => (rect.Transform, AreaOf(rect, canvas.Transform))).ToArray();
        canvas.SceneObject.Destroy();
        return buttons;
    }

    private static bool IsBelow(Transform child, Transform ancestor)
    {
        for (var parent = child.Parent; parent != null; parent = parent.Parent)
        {
            if (parent == ancestor)
                return true;
        }

        return false;
    }

    private static Rect AreaOf(UiRect rect, Transform canvas)
    {
        // World corners depend on where the canvas stands. In its local space they can be compared
        // with Screen, and corners 0 and 2 lie opposite each other.
        var corners = Array.ConvertAll(rect.WorldCorners, canvas.PointToLocal);
        return Rect.FromCorners(new Vector2(corners[0].X, corners[0].Y), new Vector2(corners[2].X, corners[2].Y));
    }
}
