using System;
using System.Reflection;

namespace Tech.Engine;

/// <summary>A screen that consists of one physical on the game canvas. Deleting the physical removes the screen from the stack.</summary>
/// <typeparam name="T">A physical with a public constructor that takes one <see cref="Scope"/>.</typeparam>
public class GenericScreen<T> : Screen where T : Physical
{
    private readonly bool _shouldShowLoadingIcon;
    private T _physical = null!;

    /// <param name="isCommonUIScreen">Whether the physical is drawn in front of the canvas's main container.</param>
    /// <param name="shouldShowLoadingIcon">Whether the loading icon is visible while the screen loads.</param>
    /// <param name="doManagerCheck">Whether the screen refuses to load unless it is on the stack.</param>
    public GenericScreen(bool isCommonUIScreen = false, bool shouldShowLoadingIcon = true, bool doManagerCheck = true)
    {
        IsCommonUIScreen = isCommonUIScreen;
        _shouldShowLoadingIcon = shouldShowLoadingIcon;
        DoManagerCheck = doManagerCheck;
    }

    /// <summary>Raised when the physical is on the canvas.</summary>
    public event Action? Instantiated;

    /// <summary>The screen's physical, available from the first loading step.</summary>
    public T Physical => _physical;

    public bool IsCommonUIScreen { get; }

    public bool DoManagerCheck { get; }

    public override bool ShouldShowLoadingIcon => _shouldShowLoadingIcon;

    public override bool ManagerCheck => DoManagerCheck;

    public override bool IsPopup => _physical is PopupPhysical;

    public override string ToString() => typeof(T).Name;

    protected override void CreatePhysicals()
    {
        const BindingFlags Exactly = BindingFlags.Public | BindingFlags.Instance | BindingFlags.ExactBinding;
        var constructor = typeof(T).GetConstructor(Exactly, [typeof(Scope)])
            ?? throw new InvalidOperationException($"{typeof(T)} has no public constructor that takes a scope");
        _physical = (T)constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, [this], null);
        _physical.Deleted += _ => ScreenManager.Back(this);
    }

    protected override void PostLoad()
    {
        if (_physical.State != PhysicalState.Instantiated)
            _physical.Instantiate();
        _physical.SetCanvasAsParent();
        if (IsCommonUIScreen)
            GameCanvas.ParentToCanvas(_physical.Transform, parentToMainContainer: false, worldPositionStays: true);
        Instantiated?.Invoke();
    }
}
