using System;
using System.Collections;
using System.Numerics;
using Client.Account;
using Client.Activities.Activities2D;
using Client.Layouts.Activities.RollCall.UIs.StudentCard;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Sections.PlayLessons;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Classroom;
using Sprites = Client.Assets.Activities.RollCall.UIs_.Sprites;
using Student = Velmont.Wrenfold.Classroom.API.Models.Shared.Student;

namespace Client.Activities.RollCall;

/// <summary>The roll call card of one pupil, with photo and names. A tap switches between present and absent.</summary>
public sealed class StudentCard(Scope scope) : Physical(scope)
{
    private const float SingleNameSize = 44;

    private static Sprite? _normal;
    private static Sprite? _active;

    private StudentCardLayout _layout = null!;

    public event Action<RollCallStatus>? OnChange;

    public override object PrefabKey => Assets.Activities.RollCall.UIs.StudentCard;

    public override bool CanvasObject => true;

    public RollCallStatus Status { get; private set; }

    private static PlayLessonsSection Lesson => TeacherPlatform.TeacherPlatform.Instance!.Navigation.PlayLessons;

    /// <summary>Loads the backgrounds that all cards share.</summary>
    public static IEnumerator LoadSprites(Scope scope)
    {
        yield return Asset.LoadAsync<Sprite>(Sprites.StudentBlock, scope, static sprite => _normal = sprite);
        yield return Asset.LoadAsync<Sprite>(Sprites.StudentBlockActive, scope, static sprite => _active = sprite);
    }

    public void SetData(Student pupil)
    {
        ShowNames(pupil.EnglishName ?? "", pupil.Name ?? "");
        InitialBadge.Show(SceneObject, pupil.Name);
        Status = Lesson.GetStudentRollCallStatus(pupil.Id);
        NewCoroutine(() => FetchAvatar(pupil.Id));
        UpdateHighlighting();
    }

    /// <summary>Shows the pupil's photo, if there is one. The international asset host has the photos of all regions.</summary>
    public IEnumerator FetchAvatar(Guid id)
    {
        var host = CDNResolver.InternationalCDN;
        if (host == "")
            yield break;
        var photo = RemoteAssetsLoader.LoadSprite(Scope, $"{host.TrimEnd('/')}/avatars/{id}", retry: false);
        yield return photo;
        _layout.PhotoImage.OverrideSprite = photo.Value;
        if (photo.Value != null)
            InitialBadge.Hide(SceneObject);
    }

    public void OnButtonClick()
    {
        Status = Status == RollCallStatus.Present ? RollCallStatus.Absent : RollCallStatus.Present;
        OnChange?.Invoke(Status);
        UpdateHighlighting();
        Flourish.Bounce(_layout.PhotoImage.SceneObject);
    }

    public void UpdateHighlighting()
    {
        _layout.StudentCardImage.OverrideSprite = Status == RollCallStatus.Present ? _active : _normal;
        _layout.FlagSceneObject.Active = Status == RollCallStatus.Present;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StudentCardLayout(SceneObject);
        _layout.StudentCardButton.Clicked += OnButtonClick;
    }

    /// <summary>Shows both names, or a single larger one if the school has no second name for the pupil.</summary>
    private void ShowNames(string englishName, string ownName)
    {
        // The names come from the school's records, and must not be taken for markup.
        _layout.EnglishNameText.Text = RichText.Escape(englishName.Length > 0 ? englishName : ownName);
        _layout.ChineseNameText.Text = RichText.Escape(ownName);
        var hasTwoNames = englishName.Length > 0 && ownName.Length > 0 && englishName != ownName;
        _layout.ChineseNameText.SceneObject.Active = hasTwoNames;
        if (hasTwoNames)
            return;
        _layout.EnglishNameText.UiRect.AnchorMin = Vector2.Zero;
        _layout.EnglishNameText.MaxSize = SingleNameSize;
    }
}
