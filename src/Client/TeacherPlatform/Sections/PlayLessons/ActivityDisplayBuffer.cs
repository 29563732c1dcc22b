using Client.Layouts.Screens.TeacherPlatform.PlayLesson.PlayLesson;
using Client.TeacherPlatform.Sections.Common;
using GameEngine;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>The picture that the class sees while no digital activity is running. The next picture waits beside it, off the screen.</summary>
/// <remarks>At present, pictures change immediately and never slide.</remarks>
public sealed class ActivityDisplayBuffer(PlayLessonsSection section) : SectionBeat<PlayLessonsSection, PlayLessonLayout>(section)
{
    private const float TransitionSeconds = 0.3f;

    private UiPicture _main = null!;
    private UiPicture _offScreen = null!;

    /// <summary>Whether the pictures are changing, or a digital activity is loading behind them.</summary>
    public bool IsAnimatingDisplays { get; set; }

    /// <summary>Prepares the next picture. Its text appears immediately.</summary>
    public void SetNextBufferTexture(ImageBuffer buffer)
    {
        Section.Layout.LiveText.SceneObject.Active = buffer.LiveText != null;
        Section.Layout.LiveText.Text = buffer.LiveText ?? "";
        _offScreen.Texture = buffer.Texture;
    }

    /// <summary>Slides in the next picture, or shows it immediately.</summary>
    public void AnimateDisplayOn(bool setImmediately)
    {
        IsAnimatingDisplays = true;
        if (setImmediately)
        {
            ShowNextPicture();
            return;
        }

        var slide = Section.AnimateFor(TransitionSeconds, progress => MoveTo(-_main.UiRect.Size.X * progress));
        slide.Deleted += _ => ShowNextPicture();
    }

    /// <summary>Not used at present.</summary>
    public void SwapBuffers(bool setImmediately) => AnimateDisplayOn(setImmediately);

    public void SetVisible(bool isVisible)
    {
        _main.SceneObject.Active = isVisible;
        _offScreen.SceneObject.Active = isVisible;
    }

    protected override void PostLoad()
    {
        _main = Section.Layout.ActivityDisplayRawImage;
        _offScreen = Section.Layout.ActivityDisplayRawImage2;
    }

    private void ShowNextPicture()
    {
        _main.Texture = _offScreen.Texture;
        MoveTo(0);
        IsAnimatingDisplays = false;
    }

    private void MoveTo(float x) => _main.UiRect.AnchoredPosition = _main.UiRect.AnchoredPosition with { X = x };

    /// <summary>A picture and the text that is shown on it.</summary>
    public sealed record ImageBuffer(Texture? Texture, string? LiveText);
}
