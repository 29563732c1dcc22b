/*
 * Checks that focusing a text field slides the panel of its form up, and that clearing the focus
 * brings it back. The forms are found by searching the project's templates, so a new one with a
 * text field is tested without a change here. CheckMovement does the work for each field while its
 * form is on the canvas.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Setup;

public sealed class FormTests : SetupTestBase
{
    /// <summary>
    /// Must cover the whole slide, because the end positions are compared exactly.
    /// </summary>
    private const int FramesOfMove = 45;

    [Fact]
    public void EveryTextFieldRaisesThePanelOfItsForm()
    {
        _ = new SceneObject("EventSystem").Add<UiDispatcher>();
        var forms = FormPaths().ToList();
        // An empty search would otherwise pass without testing a form.
        Assert.NotEmpty(forms);
        foreach (var path in forms)
        {
            var form = ContentPack.Load<ObjectTemplate>(path)!.Instantiate();
            form.Transform.SetParent(GameCanvas.CanvasRectTransform.Transform, keepWorld: false);
            Frames(2);
            foreach (var field in form.GetBelow<UiInputField>())
                CheckMovement(field, $"{path}: {field.Name}");
            form.Destroy();
        }
    }

    private static IEnumerable<string> FormPaths()
    {
        const string Ending = ".template.json";
        var assets = ProjectFolder.PathOf("content/assets");
        // The result is the name under which the base class stores the template:
        // "Screens/A.template.json" becomes "Screens/A".
        return Directory.EnumerateFiles(assets, "*" + Ending, SearchOption.AllDirectories)
            .Where(static file => File.ReadAllText(file).Contains("\"UiInputField\""))
            .Select(file => Path.GetRelativePath(assets, file)[..^Ending.Length].Replace('\\', '/'));
    }

    private void CheckMovement(UiInputField field, string name)
    {
        var input = field.Get<TraversableInput>();
        Assert.True(input?.InputSlider != null, $"{name} moves no panel.");
        var slider = input!.InputSlider!;
        var panel = slider.Transform;
        // If the layout of the form changes, but not the slider's positions, the panel would jump.
        Assert.True(panel.LocalPosition == slider.StandardPosition, $"{name}: the panel rests at {panel.LocalPosition}, not {slider.StandardPosition}.");
        input.Focus();
        Frames(FramesOfMove);
        Assert.Equal(slider.SlideOutPosition, panel.LocalPosition);
        // Needed besides the check above, which would also pass if both positions were the same.
        Assert.True(panel.LocalPosition.Y > slider.StandardPosition.Y, $"{name} does not raise its panel.");
        TraversableInput.ClearAnyFocus();
        Frames(FramesOfMove);
        Assert.Equal(slider.StandardPosition, panel.LocalPosition);
    }
}
