using Client.TeacherPlatform.Utility;
using GameEngine;

/// <summary>Sets the image on its object to one of the teacher platform's colours. Not used at present.</summary>
public sealed class ParentDashboardColourSetter : ScriptComponent
{
    // Set by templates.
    private FontColour _colour = default;

    public void SetColour()
    {
        if (Get<UiImage>() is { } image)
            image.Color = TeacherPlatformColours.GetColor(_colour);
    }

    protected override void Wake() => SetColour();
}
