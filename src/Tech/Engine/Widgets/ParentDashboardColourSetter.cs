using Client.TeacherPlatform.Utility;
using GameEngine;

/// <summary>Gives the image beside it a colour of the teacher platform.</summary>
public sealed class ParentDashboardColourSetter : ScriptComponent
{
    private FontColour _colour = default;

    public void SetColour()
    {
        if (Get<UiImage>() is { } image)
            image.Color = TeacherPlatformColours.GetColor(_colour);
    }

    protected override void Wake() => SetColour();
}
