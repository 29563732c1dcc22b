using GameEngine;

namespace Tech.Engine;

/// <summary>Reveals a masked image by animating its material's threshold from 1 to 0. Not used at present.</summary>
/// <param name="scope">The owner of the running animation.</param>
/// <param name="animationDuration">In seconds.</param>
/// <param name="material">The material with the "_Threshold" property.</param>
public sealed class AnimatedMask(Scope scope, float animationDuration, Material material)
{
    private const string Threshold = "_Threshold";

    private bool _isRunningAnimation;

    /// <summary>Starts the animation, unless it is already running.</summary>
    public void RunAnimation()
    {
        if (_isRunningAnimation)
            return;
        _isRunningAnimation = true;
        var timer = scope.NewTimerf(animationDuration);
        timer.Tick += () => material.SetFloat(Threshold, 1 - timer.PercentageComplete);
        timer.Deleted += _ =>
        {
            material.SetFloat(Threshold, 0);
            _isRunningAnimation = false;
        };
    }
}
