/*
 * Clones the card's letter label once for each further phonic, in reading order, so that the base
 * class can pulse each label with its sound.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>A card with a label for each sound of its word.</summary>
public sealed class WordbuildingFlashCard(Scope scope, CurriculumWord word, Texture? picture) : PhonicFlashCard(scope, word, picture, emphasisIndex: -1)
{
    private const float MostLettersAtFullSize = 4;

    protected override List<SceneObject> CreateTexts()
    {
        var first = Layout.GrapheneText;
        var labels = new List<SceneObject>();
        // Eight letters halve the font size, while four or fewer keep it. The inner maximum avoids
        // dividing by zero. This precedes the cloning, so that the clones take over the size.
        first.FontSize *= MathF.Min(1, MostLettersAtFullSize / Math.Max(1, Graphemes.Sum(static letters => letters.Length)));
        foreach (var phonic in CurriculumWord.Phonics ?? [])
        {
            var label = labels.Count == 0 ? first : first.SceneObject.Clone().Get<UiText>()!;
            label.Transform.SetParent(first.Transform.Parent, keepWorld: false);
            // A missing phonic still gets an empty label, which keeps the labels in step with the
            // phonics.
            label.Text = phonic?.Grapheme?.Symbol ?? "";
            label.SceneObject.Name = labels.Count == 0 ? label.Text : $"{phonic}";
            labels.Add(label.SceneObject);
        }

        return labels;
    }

    protected override void SetExampleText()
    {
        Layout.ExampleText.Text = CurriculumWord.Text!;
        Layout.ExampleText.SceneObject.Name = CurriculumWord.Text!;
    }
}
