using Client.Layouts.Screens.TeacherPlatform.PlayLesson.PlayLesson;
using Client.TeacherPlatform.Sections.Common;
using GameEngine;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>The picture that the class looks at while nothing is played on the screen; the next one waits beside it.</summary>
public sealed class ActivityDisplayBuffer(PlayLessonsSection section) : SectionBeat<PlayLessonsSection, PlayLessonLayout>(section)
{
    private const float TransitionDuration = 0.3f;

    private UiPicture _main = null!;
    private UiPicture _offScreen = null!;

    /// <summary>Also set while an activity loads behind the picture.</summary>
    public bool IsAnimatingDisplays { get; set; }

    public void SetNextBufferTexture(ImageBuffer buffer)
    {
        Section.Layout.LiveText.SceneObject.Active = buffer.LiveText != null;
        Section.Layout.LiveText.Text = buffer.LiveText ?? "";
        _offScreen.Texture = buffer.Texture;
    }

    /// <summary>Makes the waiting picture the one that is seen.</summary>
    public void AnimateDisplayOn(bool setImmediately)
    {
        IsAnimatingDisplays = true;
        if (setImmediately)
        {
            ShowNextPicture();
            return;
        }

        var slide = Section.AnimateFor(TransitionDuration, progress => MoveTo(-_main.UiRect.Size.X * progress));
        slide.Deleted += _ => ShowNextPicture();
    }

    /// <inheritdoc cref="AnimateDisplayOn"/>
    public void SwapBuffers(bool setImmediately) => AnimateDisplayOn(setImmediately);

    public void SetVisible(bool isVisible) => _main.SceneObject.Active = _offScreen.SceneObject.Active = isVisible;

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

    /// <summary>A picture, and the words that stand over it.</summary>
    public sealed record ImageBuffer(Texture? Texture, string? LiveText);
}
