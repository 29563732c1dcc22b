namespace Client.Activities;

/// <summary>The form in which an activity presents a question or an answer.</summary>
/// <remarks>Results are recorded under a different enumeration, <see cref="TrackedLearningCategory"/>, whose numbers mean other things.</remarks>
public enum LearningCategory
{
    Reading = 0,
    TextStructure = 1,
    Image = 2,
    Phonic = 3,
    Speech = 4,
    SpeechStructure = 5,
}
