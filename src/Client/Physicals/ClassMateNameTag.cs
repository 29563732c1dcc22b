/*
 * Fills a two-line name tag for a student and plays its enter and exit animations through the base
 * class. CreateLayout has to run before Initialise, which writes into the layout.
 */
using Client.Layouts.World.Physicals.Actors.NameTag;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>The name tag of a real classmate, with an English and a Chinese name.</summary>
public sealed class ClassMateNameTag(Scope scope) : ActorNameTag(scope)
{
    /// <summary>
    /// In seconds, passed to Play along with the state name; keep it in step with the animation
    /// clip.
    /// </summary>
    public const float NameTagEnterAnimTime = 0.583f;
    public const float NameTagExitAnimTime = 0.533f;

    private NameTagLayout _layout = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.NameTag;

    public void Initialise(Student student, string? englishName, string? chineseName)
    {
        AttachTo(student);
        // A missing name is written as empty text.
        WriteName(_layout.EnglishName, englishName ?? "");
        WriteName(_layout.ChineseName, chineseName ?? "");
    }

    protected override void CreateLayout() => _layout = new NameTagLayout(SceneObject);

    protected override Transient ShowAnimationTransient() => Play(_layout.Animator, "NameTagEnter", NameTagEnterAnimTime);

    protected override Transient HideAnimationTransient() => Play(_layout.Animator, "NameTagExit", NameTagExitAnimTime);
}
