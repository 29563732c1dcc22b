using System.Globalization;
using System.Linq;
using GameEngine;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>A coloured disc with the initial of a pupil or the abbreviation of a class.</summary>
/// <remarks>The name determines the colour, so that it is the same everywhere.</remarks>
public sealed class InitialBadge : ScriptComponent
{
    private static readonly Color[] Colours =
        [.. new[] { "#D63A33", "#2B72DA", "#258455", "#B95A0F", "#865ED1", "#D53477", "#18808F", "#A26828" }.Select(Color.FromHex)];

    /// <summary>Shows the badge of a card or row.</summary>
    /// <param name="owner">The card or row that contains the badge.</param>
    /// <param name="name">The name of the pupil or class; null if the school's records have none.</param>
    /// <param name="text">The text on the badge; null for the name's initial.</param>
    public static void Show(SceneObject owner, string? name, string? text = null)
    {
        name = name?.Trim() ?? "";
        foreach (var badge in owner.GetBelow<InitialBadge>(inactiveToo: true))
        {
            badge.SceneObject.Active = true;
            badge.SceneObject.Get<UiImage>()!.Color = Colours[name.Sum(static letter => letter) % Colours.Length];
            badge.SceneObject.GetBelow<UiText>(inactiveToo: true)[0].Text = RichText.Escape(text ?? InitialOf(name));
        }
    }

    /// <summary>Hides the badge, for pupils who have a photo.</summary>
    public static void Hide(SceneObject owner) => owner.GetBelow<InitialBadge>(inactiveToo: true).ForEach(static badge => badge.SceneObject.Active = false);

    // In some scripts a letter consists of several characters.
    internal static string InitialOf(string name) => StringInfo.GetNextTextElement(name).ToUpperInvariant();
}
