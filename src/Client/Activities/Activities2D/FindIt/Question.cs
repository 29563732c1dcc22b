using System;

namespace Client.Activities.Activities2D.FindIt;

/// <summary>A question whose right answer bears its ID.</summary>
public sealed record Question(string QuestionString, Guid QuestionID)
{
    public bool IsCorrect(Answer answer) => answer.ID == QuestionID;
}
