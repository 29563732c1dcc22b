using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>A card with a label for each sound of its word.</summary>
public sealed class WordbuildingFlashCard(Scope scope, CurriculumWord word, WordAssets assets, Narration narration)
    : PhonicFlashCard(scope, word, assets, narration, emphasisIndex: -1)
{
    private const float MostLettersAtFullSize = 4;

    protected override List<SceneObject> CreateTexts()
    {
        var first = Layout.GrapheneText;
        first.FontSize *= MathF.Min(1, MostLettersAtFullSize / Graphemes.Sum(static letters => letters.Length));
        var inks = DigitalActivitiesUtil.MakeColourPallete().ConvertAll(DigitalActivitiesUtil.Ink);
        var labels = new List<SceneObject>();
        foreach (var letters in Graphemes)
        {
            var label = labels.Count == 0 ? first : first.SceneObject.Clone().Get<UiText>()!;
            label.Transform.SetParent(first.Transform.Parent, keepWorld: false);
            label.Text = letters;
            label.Color = inks[(labels.Count + 1) % inks.Count];
            label.SceneObject.Name = letters;
            labels.Add(label.SceneObject);
        }

        return labels;
    }

    protected override string ExampleText(string text) => text;
}
