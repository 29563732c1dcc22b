using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>When a timeline asks for a tap, what it does meanwhile, and what follows.</summary>
public sealed class TimelineControlClip : ImprovedPlayable
{
    public PromptAction ActionAfterPrompt;
    public PromptIdle IdleDuringPrompt;
    public PromptLocation PromptLocation;

    /// <summary>How often it asks in one playing; 0 is without limit.</summary>
    public int MaxTriggerCount;

    /// <summary>How often the clip repeats before it asks.</summary>
    public int TriggerPromptAfterLoopCount;

    /// <summary>The name of the button among the director's references.</summary>
    public string Prompt = "";
    public bool ShouldShowFadeDuringSkip;
    public float TotalFadeDuration = 0.4f;
    public Color FadeColour = Color.White;

    /// <summary>In seconds; 0 shows the button up to the clip's end.</summary>
    public float DurationToDisplayPromptWhenSetToNoIdle;

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner)
    {
        var target = graph.Director.Resolve(Prompt);
        return CreateBehaviour(graph, new TimelineControlBehaviour
        {
            PromptButton = target as UiButton ?? (target as SceneObject)?.Get<UiButton>(),
            IdleDuration = DurationToDisplayPromptWhenSetToNoIdle,
            ShouldShowFadeDuringSkip = ShouldShowFadeDuringSkip,
            TotalFadeDuration = TotalFadeDuration,
            FadeColour = FadeColour,
            TriggerPromptAfterLoopCount = TriggerPromptAfterLoopCount,
            ActionAfterPrompt = ActionAfterPrompt,
            IdleDuringPrompt = IdleDuringPrompt,
            MaxTriggerCount = MaxTriggerCount,
            PromptLocation = PromptLocation,
        });
    }
}
