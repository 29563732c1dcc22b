using System;
using System.Collections;
using Client.Activities.Activities2D;
using Client.Layouts.Activities.RollCall.UIs.StudentCard;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Classroom;
using Sprites = Client.Assets.Activities.RollCall.UIs_.Sprites;

namespace Client.Activities.RollCall;

/// <summary>One pupil's photo and names. A tap says that they are here, another that they are not.</summary>
public sealed class StudentCard(Scope scope) : Physical(scope)
{
    private StudentCardLayout _layout = null!;
    private Sprite? _normal;
    private Sprite? _active;

    public event Action<RollCallStatus>? OnChange;

    public override object PrefabKey => Assets.Activities.RollCall.UIs.StudentCard;

    public override bool CanvasObject => true;

    public RollCallStatus Status { get; private set; }

    public void SetData(RollCallData pupil)
    {
        _layout.EnglishNameText.Text = pupil.Student.EnglishName ?? "";
        _layout.ChineseNameText.Text = pupil.Student.Name ?? "";
        Status = pupil.Status;
        UpdateHighlighting();
        if (DeploymentSettings.Current.InternationalAssets is { } host)
            NewCoroutine(() => FetchAvatar(new Uri(host, $"avatars/{pupil.Student.Id}")));
    }

    protected override IEnumerator LoadInternal()
    {
        yield return Asset.LoadAsync<Sprite>(Sprites.StudentBlock, Scope, sprite => _normal = sprite);
        yield return Asset.LoadAsync<Sprite>(Sprites.StudentBlockActive, Scope, sprite => _active = sprite);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StudentCardLayout(SceneObject);
        _layout.StudentCardButton.Clicked += OnButtonClick;
    }

    private IEnumerator FetchAvatar(Uri address)
    {
        var photo = RemoteAssetsLoader.LoadSprite(Scope, address.AbsoluteUri, retry: false);
        yield return photo;
        _layout.PhotoImage.OverrideSprite = photo.Value;
    }

    private void OnButtonClick()
    {
        Status = Status == RollCallStatus.Present ? RollCallStatus.Absent : RollCallStatus.Present;
        OnChange?.Invoke(Status);
        UpdateHighlighting();
        Flourish.Bounce(_layout.PhotoImage.SceneObject);
    }

    private void UpdateHighlighting()
    {
        _layout.StudentCardImage.OverrideSprite = Status == RollCallStatus.Present ? _active : _normal;
        _layout.FlagSceneObject.Active = Status == RollCallStatus.Present;
    }
}
