using GameEngine;

namespace Tech.Engine;

/// <summary>Lets a masked picture appear: takes the threshold of its material from 1 to 0.</summary>
/// <param name="scope">The owner of the run in progress.</param>
/// <param name="animationDuration">In seconds.</param>
/// <param name="material">What carries "_Threshold".</param>
public sealed class AnimatedMask(Scope scope, float animationDuration, Material material)
{
    private const string Threshold = "_Threshold";

    private bool _isRunningAnimation;

    /// <summary>Starts the run, unless one is in progress.</summary>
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
