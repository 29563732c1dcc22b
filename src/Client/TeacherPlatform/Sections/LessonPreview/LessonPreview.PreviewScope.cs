using System;
using System.Collections.Generic;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;

namespace Client.TeacherPlatform.Sections.LessonPreview;

public sealed partial class LessonPreview
{
    /// <summary>Owns the cards of the plan, one for each activity.</summary>
    public sealed class PreviewScope(LessonPreview lessonPreview) : Scope(keepScreenActive: false)
    {
        private const float NudgeShare = 0.01f;

        private readonly List<ActivityPreview> _previews = [];

        public LessonPreview LessonPreview { get; } = lessonPreview;

        /// <summary>In the order of the lesson.</summary>
        public IReadOnlyList<ActivityPreview> Previews => _previews;

        public override bool ShouldShowLoadingIcon => false;

        private UiScrollView ScrollView => LessonPreview.Layout.ScrollView;

        /// <summary>Replaces the cards by those of a lesson.</summary>
        public void CreatePreviews(ClassroomLesson lesson)
        {
            ResetPreviews();
            foreach (var activity in lesson.DigitalActivities)
            {
                var preview = CloneMaster<ActivityPreview>();
                preview.AppendTo(LessonPreview.Layout.LessonsIconGroup);
                preview.SetData(activity, lesson);
                preview.OnCollapseCalled += Nudge;
                _previews.Add(preview);
            }
        }

        public void ResetPreviews()
        {
            _previews.ForEach(static preview => preview.Delete());
            _previews.Clear();
        }

        public void SetCollapse(bool collapse)
        {
            _previews.ForEach(preview => preview.SetCollapse(collapse));
            if (collapse)
                ScrollView.ScrollToTop();
        }

        protected override void CreatePhysicals()
        {
            _ = new ActivityPreview(this);
            _ = new ConfirmPopup(this);
        }

        // A card that closes may leave the list beyond its new end.
        private void Nudge()
        {
            var position = ScrollView.NormalizedPosition;
            var y = Math.Clamp(position.Y, 0, 1);
            ScrollView.NormalizedPosition = position with { Y = y <= 1 - NudgeShare ? y + NudgeShare : y };
        }
    }
}
