using System.Numerics;
using Client.Animations.Screens.Common.Internals.Animations.CommonUICrest;
using Client.Layouts.Screens.Common.CommonUI;
using GameEngine;
using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>The sticker book icon on the crest. Stickers that have reached a new level fly into it.</summary>
public sealed class CommonUIStickers(CommonUI ui, CommonUILayout layout)
{
    /// <summary>The position of the book in the local space of <see cref="BookSceneObject"/>.</summary>
    public Vector2 StickerBookPosition => layout.BookRectTransform.Transform.LocalPosition.AsVector2();

    public SceneObject StickerParent => layout.MainDisplaySceneObject;

    public SceneObject BookSceneObject => layout.CrestSceneObject;

    public void OpenBook() => AnimationUtility.Play(layout.CrestAnimator, CommonUICrestAnimations.OpenBook);

    public Transient CloseBook() =>
        AnimationUtility.NewAnimation(layout.CrestAnimator, ui.Scope, CommonUICrestAnimations.CloseBook, AnimationUtility.UsualCrossfadeShare);
}
