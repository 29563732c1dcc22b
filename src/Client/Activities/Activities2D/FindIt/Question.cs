using System;

namespace Client.Activities.Activities2D.FindIt;

/// <summary>A question of the door game. Its right answer has the same ID. Not used at present.</summary>
public sealed record Question(string QuestionString, Guid QuestionID)
{
    public bool IsCorrect(Answer answer) => answer.ID == QuestionID;
}
