using System;
using System.Collections;
using GameEngine;
using Tech.Engine;
using ButtonLayout = Client.Layouts.Activities.CountingSheep.Cloud.ButtonLayout;
using States = Client.Animations.Activities.CountingSheep.Internals.Animations.Button_CountingSheep.ButtonCountingSheepAnimations;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>A cloud with one of the numbers to choose from.</summary>
public sealed class Button : Physical2D
{
    private readonly ButtonLayout _layout;
    private bool _isEnabled;

    /// <param name="go">The scene object of the cloud, which is destroyed with the button.</param>
    /// <param name="scope">The owner of the button.</param>
    public Button(SceneObject go, Scope scope) : base(go, scope, preserveSceneObject: false)
    {
        _layout = new ButtonLayout(go);
        SetColliders(shouldSetLayer: true);
        ListenForCollisions = true;
        Deleted += _ => go.Destroy();
    }

    /// <summary>Raised by a tap while taps are enabled.</summary>
    public event Action<Button>? ButtonClicked;

    public int AnimalCount { get; private set; }

    /// <summary>Whether the cloud has disappeared.</summary>
    public bool IsHidden { get; private set; }

    public override object? PrefabKey => null;

    public void SetAnimalCount(int animalCount)
    {
        AnimalCount = animalCount;
        _layout.CharacterText.Text = $"{animalCount}";
    }

    public void SetEnableButton(bool enable) => _isEnabled = enable;

    public IEnumerator PlayEnterAnimation()
    {
        yield return PlayAnimationAndWait(States.EnterButtonCountingSheep);
        PlayIdleAnimation();
    }

    public void PlayIdleAnimation() => _layout.Animator.FadeTo(States.IdleButtonCountingSheep);

    public IEnumerator PlayCorrectAnimation() => PlayAnimationAndWait(States.CorrectButtonCountingSheep);

    /// <summary>A routine that plays the animation of a wrong answer, after which the cloud is gone.</summary>
    public IEnumerator PlayIncorrectAnimation() => Leave(States.IncorrectButtonCountingSheep);

    /// <summary>A routine in which the cloud disappears.</summary>
    public IEnumerator PlayDisappearAnimation() => Leave(States.DisappearButtonCountingSheep);

    public IEnumerator PlayAnimationAndWait(Animation animation) => _layout.Animator.FadeToAndWait(animation);

    public override void OnMouseUp()
    {
        if (_isEnabled && !IsHidden)
            ButtonClicked?.Invoke(this);
    }

    private IEnumerator Leave(Animation animation)
    {
        yield return PlayAnimationAndWait(animation);
        IsHidden = true;
        SetActive(false);
    }
}
